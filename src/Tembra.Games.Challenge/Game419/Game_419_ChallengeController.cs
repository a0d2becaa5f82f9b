/*
 * Fades the guests and the signs for the picnic and replaces some of the base class's answer
 * handling. OnCorrect stores the index of the right option, and FadeOutCorrectOption reads it
 * later, when the scene signals it at the end of the correct section.
 */
namespace Tembra.Games.Challenge.Game419;

/// <summary>Answers make no sound, and nothing waits between challenges.</summary>
public sealed class Game_419_ChallengeController : ChallengeController
{
    private const double FadeTime = 0.5;
    private const double AnswerFadeTime = 0.3;

    public required IReadOnlyList<SceneObject> CharactersInGame;

    /// <summary>The option that was last tapped correctly.</summary>
    private int correctOptionId;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            SkipFadeTime = FadeTime,
            ThirdWrongAnswer = new() { },
        };

    public void FadeOutCorrectOption() => Fade(OptionObject(correctOptionId), 0, AnswerFadeTime);

    public void FadeInBothOptions() => FadeInAllOptionSprites();

    public void FadeInCharacters() => FadeEach(CharactersInGame, 1, FadeTime);

    protected override void OnCorrect(Answer answer) => correctOptionId = answer.Index;

    /// <summary>
    /// Empty on purpose of the override: the base sound is replaced by silence, here and for wrong
    /// answers.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override void PlayWrongSound(Answer answer) { }

    protected override void OnLost(int challenge) => RecordNoAnswer();

    /// <summary>
    /// Starts the fade and reports itself done at once, so the caller isn't held up until the fade
    /// is over.
    /// </summary>
    protected override Task WindDownChallenge()
    {
        FadeCorrectOptions();
        return Task.CompletedTask;
    }
}
