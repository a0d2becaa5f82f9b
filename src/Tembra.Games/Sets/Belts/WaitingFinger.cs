namespace Tembra.Games.Sets.Belts;

/// <summary>A finger may wait on the belt, and is lifted when the right answer has come to lie under it.</summary>
internal sealed class WaitingFinger(Stage stage) : Component
{
    protected override void OnUpdate()
    {
        if (
            Pointer.WentUp
            && Pointer.ObjectAt(Pointer.StagePosition) is { } thing
            && thing != Pointer.LastTarget
            && stage.CurrentRound is { } round
            && round.Options.Exists(option => option.IsRight && option.Object == thing)
        )
            PulledAnswer.Take(thing);
    }
}
