using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game526;

/// <summary>A word game whose first option is the demonstrated one. The right option grows at once, and a skip is quick.</summary>
public abstract class WordChoiceController : FramedHintController
{
    protected const double QuickFade = 0.35;

    public override int? FixedDemoOption => 0;
    protected override double? GrowTime => 0;
    protected override double FeedbackDelay => 0.2;
    protected override double SkipFadeTime => QuickFade;
}
