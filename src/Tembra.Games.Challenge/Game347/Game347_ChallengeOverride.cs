namespace Tembra.Games.Challenge.Game347;

/// <summary>A tap game with a toy that the child may move about until an answer is given.</summary>
public sealed class Game347_ChallengeOverride : ChallengeController
{
    public bool shouldToyMove;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { WrongAnswers = WrongAnswerRule.Standard };

    public Func<bool> IsToyHidden { get; set; } = () => false;

    /// <summary>Who has hidden the toy where it belongs has found the place, and only forgets the picture.</summary>
    protected override SceneObject? ForgottenButton =>
        IsToyHidden() ? Options.First(option => option.IsCorrect).interactionObject : null;

    public void AcceptToyInput()
    {
        shouldToyMove = true;
        AcceptOptionInput();
    }

    protected override void OnAnswer(Answer answer) => shouldToyMove = false;
}
