namespace Tembra.Games.Guided.Skipping;

/// <summary>A guided tap game whose challenges end as a core game's do: a skip plays its section.</summary>
public abstract class SkipSectionController : GuidedTapController
{
    protected override bool RefreshesOptionsAfterCorrect => true;
    protected override bool RefreshesOptionsAtEnd => true;
    protected override bool PlaysSkipSection => true;
    protected override double SkipFadeTime => 0.75;
}
