namespace Tembra.Games.Sets.ZoneSorting;

/// <summary>A thing that comes in later has no place in the focus graph until it takes over another's.</summary>
public abstract class ZoneSortingKeyboard : GameKeyboard
{
    protected override ExtraTouch ExtraTouch => ExtraTouch.PressAndTap;

    protected override bool CarriesExtras => false;

    public override void OptionsUpdated()
    {
        base.OptionsUpdated();
        var present = Graph
            .Objects.Except(((ZoneSortingController)game_ChallengeController!).nextOptions)
            .ToLookup(IsOption);
        currentChallenge[tempchallengeID] = FocusGraph.FromPositions(present[true], present[false]);
    }
}
