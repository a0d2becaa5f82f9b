namespace Tembra.Games.Challenge.Game347;

/// <summary>A tap game with a toy that the child may move about until an answer is given.</summary>
public sealed class Game347_ChallengeOverride : ChallengeController
{
    public bool shouldToyMove;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { WrongAnswers = WrongAnswerRule.Standard };

    public void AcceptToyInput()
    {
        shouldToyMove = true;
        AcceptOptionInput();
    }

    protected override void OnAnswer(Answer answer) => shouldToyMove = false;
}
