using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game526;

/// <summary>A word game whose first option is the demonstrated one. The right option grows at once, and a skip is quick.</summary>
public abstract class WordChoiceController : FramedHintController
{
    protected const double QuickFade = 0.35;

    protected static readonly PlayRules WordChoiceRules = PlayRules.FramedHint with
    {
        DemoOption = 0,
        FeedbackDelay = 0.2,
        SkipFadeTime = QuickFade,
    };

    public override PlayRules PlayRules => WordChoiceRules;
    protected override double? GrowTime => 0;
}
