using Tembra.Games.Guided.Skipping;

namespace Tembra.Games.Guided.Game310;

/// <summary>A right answer sparkles over the left or the right answer place, and the avatar only watches.</summary>
public sealed class GP_Game_310_ChallengeController : SkipSectionController
{
    public required SceneObject LeftAnsContainer;
    public required SceneObject RightAnsContainer;

    public override Demonstration Demonstration => Demonstration.Jumps;
    protected override Mouths Mouths => Mouths.SecondAfterIntro;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;
    protected override double GiveUpDelay => 0.2;

    public override void Celebrate() { }

    protected override void Sparkle(Answer answer) =>
        SparkleAt((answer.Index == 0 ? LeftAnsContainer : RightAnsContainer).Position);
}
