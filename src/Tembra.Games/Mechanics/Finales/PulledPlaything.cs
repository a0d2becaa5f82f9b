namespace Tembra.Games.Mechanics;

/// <summary>
/// What is to be tapped after the last round. A child may as well pull it along, as a bee to its hive, and nothing there
/// can be wrong.
/// </summary>
internal sealed class PulledPlaything : Component
{
    public static void Allow(AnswerKey key)
    {
        var tapped = key.Ending.Where(turn => turn.Right.Way is null).Select(turn => turn.Right.Thing).Distinct();
        // A finger that slides off a button has thought better of it.
        foreach (var thing in tapped.Where(thing => thing.Get<StageButton>() is null))
            thing.Add(new PulledPlaything());
    }

    protected override void OnRelease()
    {
        if (!Pointer.IsTap)
            Owner.Input()?.Tap();
    }
}
