/*
 * Times the entrance and exit of the bear and his word around each challenge. StartChallenge opens
 * the options, fades in the bear and then the word, and OnChallengeEnding fades both out together.
 * A tap on the word reaches ReactionAfterRhymeOptTouch through Game172_InteractionManager, which
 * uses Tcount to let it replay the prompt once per challenge.
 */
namespace Tembra.Games.Challenge.Game172;

/// <summary>A bear brings a picture to rhyme with. Both go once it has been explained.</summary>
public sealed class Game172_ChallengeConOverrideScript : ChallengeController
{
    private const double OptionsDelay = 0.5;
    private const double RhymeDelay = 0.25;
    private const double FadeOutTime = 0.75;

    /// <summary>By challenge.</summary>
    public required Sprite[] RhymeOptionSprite;
    public required SceneObject bearGameObject;
    public required SceneObject RhymeOption;

    /// <summary>1 once the picture has been tapped in this challenge.</summary>
    public int Tcount;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void StartChallenge() =>
        Run(async () =>
        {
            // Cleared before the first wait, so the word can be tapped for a replay again in the
            // new challenge.
            Tcount = 0;
            JumpToSpecificTime(Times.challangeStartTime);
            await WaitForSecondAsync(OptionsDelay);
            uniChallengeViewInstance.InitNextChallenge();
            Fade(bearGameObject, 1);
            await WaitForSecondAsync(RhymeDelay);
            Fade(RhymeOption, 1);
        });

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // ChallengeId counts from 1 and the array from 0, so challenge 1 shows entry 0.
        RhymeOption.Picture().Sprite = RhymeOptionSprite[ChallengeId - 1];
    }

    public void ReactionAfterRhymeOptTouch()
    {
        PlayMessagePrompt();
    }

    protected override void OnChallengeEnding(int challenge) => SendBearOff();

    private void SendBearOff() => FadeEach([bearGameObject, RhymeOption], 0, FadeOutTime);
}
