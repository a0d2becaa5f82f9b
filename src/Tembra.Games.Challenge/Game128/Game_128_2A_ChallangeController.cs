/*
 * Moves each letter through a challenge: it is put back on its cloud at the start, the clouds fade
 * in, and after the feedback the right cloud bursts while the letter falls and a flower enters.
 * The puff, the clouds and the letters are reused, so the start of a challenge undoes what the
 * last one changed. The scene must set the landing place before the fall begins. Clouds and
 * options are matched by their index.
 */
namespace Tembra.Games.Challenge.Game128;

/// <summary>
/// The options sit on clouds. Once the right one has been explained, its cloud bursts, and it falls out of the sky.
/// </summary>
public sealed class Game_128_2A_ChallangeController : ChallengeTapController
{
    public const int ChallengeWithOwnClouds = 3;
    public const string PoofTrigger = "Poof_Anim";
    public const string RestTrigger = "Default";

    private const double ArrivalDelay = 0.2;
    private const double CloudsInTime = 0.1;
    private const double CloudsOutTime = 0.5;
    private const double FallTime = 0.4;

    /// <summary>To which a letter shrinks as it falls.</summary>
    private const float SeedSize = 0.3f;

    public required AudioClip whistleSfx;
    public required IReadOnlyList<SceneObject> clouds;
    public required IReadOnlyList<SceneObject> opp3Clouds;
    public required SceneObject poof;

    /// <summary>By challenge: the flower that comes up where the letter falls.</summary>
    public required IReadOnlyList<SceneObject> flowers;

    // Within an option's parent.
    public required Vector2 oldPos;
    /// <summary>
    /// Despite its name it holds both coordinates, and the scene sets it anew for each round.
    /// </summary>
    public required Vector2 fallYPos;

    /// <summary>
    /// The letter that fell last and its size before that, kept so that the next challenge can undo
    /// the shrinking. It is null until a letter has fallen.
    /// </summary>
    private (SceneObject Letter, Vector2 Scale)? fallen;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
            SkipFadeTime = 0.5,
        };

    /// <summary>
    /// Read afresh at each use, so every fade reaches the set that belongs to the current
    /// challenge.
    /// </summary>
    private IReadOnlyList<SceneObject> Clouds => ChallengeId == ChallengeWithOwnClouds ? opp3Clouds : clouds;

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.LocalPosition = oldPos;
        // The pair is not cleared afterwards. Setting the same size again in a later challenge
        // changes nothing.
        if (fallen is var (letter, scale))
            letter.Scale = scale;
        // By then they come with their letters, one after another.
        After(ArrivalDelay, () => FadeEach(Clouds, 1, CloudsInTime));
        var animator = poof.Require<Animator>();
        poof.Active = animator.Enabled = false;
        animator.SetTrigger(RestTrigger);
    }

    public void FadeOutClouds() => FadeEach(Clouds, 0, CloudsOutTime);

    protected override void OnFeedbackOver(int challenge)
    {
        var letter = OptionObject(ansId);
        // The burst takes the letter's place in the scene, so it comes before the fall moves the
        // letter.
        Burst(letter.Position);
        FadeOutClouds();
        audioManagerInstance.PlayAudioClip(whistleSfx);
        StartRoutine(() => FallDown(letter));
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeEmptyClouds();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void OnLost(int challenge) => FadeEmptyClouds();

    protected override void OnChallengeEnding(int challenge) => FadeOutClouds();

    /// <summary>
    /// An empty cloud is one whose letter is wrong. The index of a cloud must therefore be that of
    /// its option.
    /// </summary>
    private void FadeEmptyClouds() => FadeEach(Clouds.Where((_, place) => !Options[place].IsCorrect), 0, CloudsOutTime);

    private void Burst(Vector2 place)
    {
        var animator = poof.Require<Animator>();
        poof.Position = place;
        poof.Active = animator.Enabled = true;
        // The start of the challenge set the rest trigger. It is cleared here so that it cannot
        // end the puff if it is still waiting.
        animator.ResetTrigger(RestTrigger);
        animator.SetTrigger(PoofTrigger);
    }

    private async Task FallDown(SceneObject letter)
    {
        // Both values are taken before the blend, which works from fixed ends: halfway the letter
        // has 0.65 of its size, and at the end 0.3.
        var (start, scale) = (letter.LocalPosition, letter.Scale);
        fallen = (letter, scale);
        await VisualEffetManager.Blend(
            letter,
            FallTime,
            part =>
                (letter.LocalPosition, letter.Scale) = (
                    Vector2.Lerp(start, fallYPos, part),
                    Vector2.Lerp(scale, scale * SeedSize, part)
                )
        );
        audioManagerInstance.PlayAudioClip(Sounds.Pop);
        // Challenges count from 1 and flowers from 0, so challenge 3 brings up flowers[2].
        flowers[ChallengeId - 1].Enter();
    }
}
