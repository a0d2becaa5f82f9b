namespace Tembra.Games.Guided.Game310;

/// <summary>A right answer sparkles over the left or the right answer place, and the avatar only watches.</summary>
public sealed class GP_Game_310_ChallengeController : GuidedController
{
    public required SceneObject LeftAnsContainer;
    public required SceneObject RightAnsContainer;

    public override PlayRules PlayRules { get; } =
        PlayRules.SkipSection with
        {
            Demonstration = Demonstration.Jumps,
            Mouths = Mouths.SecondAfterIntro,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    public override void Celebrate() { }

    protected override void SparkleFor(Answer answer) =>
        SparkleAt((answer.Index == 0 ? LeftAnsContainer : RightAnsContainer).Position);
}
