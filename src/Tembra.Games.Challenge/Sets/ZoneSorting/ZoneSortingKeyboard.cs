namespace Tembra.Games.Challenge.Sets.ZoneSorting;

/// <summary>A thing that comes in later has no place in the focus graph until it takes over another's.</summary>
public abstract class ZoneSortingKeyboard()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.PressAndTap, CarriesExtras = false })
{
    public override void OptionsUpdated()
    {
        base.OptionsUpdated();
        LayOutGraph(Graph.Objects.Except(((ZoneSortingController)game_ChallengeController!).nextOptions));
    }
}
