namespace Tembra.Games.Sets.MiddleCards;

/// <summary>
/// Cards, most often around a middle one, with two speakers. The skip itself scores and records its challenge.
/// </summary>
public abstract class CardsController : GuidedController
{
    /// <summary>The option that the demonstration chooses.</summary>
    public required int tutorialId;

    /// <summary>The option that rocks in the child's first challenge.</summary>
    public int? continuouslyOptionRotationId;

    /// <summary>Whether a right option grows by a tenth.</summary>
    public bool doScale;

    public override PlayRules PlayRules => PlayRules.Cards;
    public override int? FixedDemoOption => tutorialId;
    public override int? HintedOption => continuouslyOptionRotationId ?? base.HintedOption;
    protected override double? GrowTime => doScale ? 0 : base.GrowTime;
}
