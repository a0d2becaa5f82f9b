namespace Tembra.Games.Assessment.Game1008;

/// <summary>The tapped option keeps a mark until the opportunity is over.</summary>
public sealed class EE_Game08_OverrideScript : CheckUpController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);
}
