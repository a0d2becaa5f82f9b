namespace Tembra.Games.Challenge.Game558;

/// <summary>The focus passes over cards that have left the deck, and the up and down keys jump over the host.</summary>
public sealed class Game_558_KeyboardAccessibility : StageKeyboard
{
    public override SceneObject? UpKeyPressFunCall() =>
        PastTheHost(base.UpKeyPressFunCall(), host => MoveToPreviousOptionUpDown(host.topSideOption));

    public override SceneObject? DownKeyPressFunCall() =>
        PastTheHost(base.DownKeyPressFunCall(), host => MoveToNextOptionUpDown(host.bottomSideOption));

    private SceneObject? PastTheHost(SceneObject? reached, Func<IterationReference, SceneObject?> onward) =>
        reached?.Tag == FocusTags.Host && GetIterationReferenceByCurrentOption(reached) is { } host
            ? onward(host)
            : reached;
}
