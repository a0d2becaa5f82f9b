namespace Tembra.Games.Challenge.Game579;

/// <summary>Is tapped or dragged, as its own type says. The umbrella stops drifting while it is held.</summary>
public sealed class Game_579_InteractionManager : GameOption<Game_579_ChallengeController>
{
    private Animator? Drift => Owner.Parent?.Parent?.Get<Animator>();

    protected override void PickUp()
    {
        base.PickUp();
        Drift?.Enabled = false;
    }

    protected override void Drop(SceneObject? zone)
    {
        base.Drop(zone);
        Drift?.Enabled = true;
    }
}
