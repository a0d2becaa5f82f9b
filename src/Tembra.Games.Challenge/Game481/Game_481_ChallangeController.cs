/*
 * Plays a number game in which the chosen sign flies into a cloud and its number appears there.
 * RevealOptions resets the signs and dresses the cars, and the script later signals
 * FadeInOppSprites for the clouds and MoveCloud for the flight. A right answer and a shown answer
 * share FlyIntoRow, but only the first brings a reward. Arrays by challenge are read at
 * ChallengeId - 1, so they need a challenge to have begun.
 */
namespace Tembra.Games.Challenge.Game481;

/// <summary>
/// Cars wait under a row of clouds. The right sign grows, and then shrinks as it flies into that row.
/// </summary>
public sealed class Game_481_ChallangeController : ChallengeTapController
{
    public const string RestTrigger = "Default";
    private const double FadeInTime = 0.1;
    private const double ScaleTime = 0.4;
    private const float Shrunk = 0.6f;

    // By challenge.
    public required Sprite[] targetSprites;
    public required OppSpecificOptions[] oppObjects;

    public required SceneObject[] cars;
    public required SceneObject[] tyres;
    public required SceneObject[] oppClouds;
    public required AudioSource CarIdleAudioSource;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { WrongWiggle = WiggleMoment.BeforeJump };

    /// <summary>
    /// What the row and the cars look like in the current challenge.
    /// </summary>
    private OppSpecificOptions Pictures => oppObjects[ChallengeId - 1];

    public void FadeInOppSprites()
    {
        FadeOptions(_ => true, FadeInTime, 1);
        Dress(oppClouds, Pictures.oppSprites, FadeInTime);
    }

    public void FadeOutOppSprites()
    {
        FadeAllOptions(SkipFadeTime);
        FadeEach(oppClouds.Concat(cars).Concat(tyres), 0, SkipFadeTime);
    }

    public void MoveCloud() => FlyIntoRow(Options[ansId], PlayRewardAt);

    /// <summary>
    /// The option needs a first target, which the scene sets for the right one. The optional
    /// callback gets the target's position on arrival.
    /// </summary>
    private void FlyIntoRow(OptionDataContainer option, Action<Vector2>? arrived = null)
    {
        var (sign, target) = (option.interactionObject, option.targetObjData[0].targetObject!);
        // The sign shrinks to 0.6 during the flight. The flight itself is told not to scale, so
        // the two don't compete.
        Enlarge(sign, Shrunk);
        TransformAnimation.Fly(
            sign,
            target.Position,
            withScaling: false,
            _ =>
            {
                (sign.Picture().Alpha, target.Picture().Sprite) = (0, targetSprites[ChallengeId - 1]);
                arrived?.Invoke(target.Position);
            }
        );
    }

    public override void QuestionFinished()
    {
        // The holders are put back to rest before the base class goes on.
        SettleOptions();
        base.QuestionFinished();
    }

    /// <summary>
    /// Stops the motor loop, which would otherwise go on playing.
    /// </summary>
    protected override void OnChallengeEnding(int challenge) => CarIdleAudioSource.Enabled = false;

    protected override void RevealOptions()
    {
        // The signs are made invisible first, so their return from the last flight isn't seen.
        // FadeInOppSprites shows them again.
        FadeAllOptions(0);
        foreach (var sign in Options.Select(option => option.interactionObject))
            (sign.LocalPosition, sign.Scale) = (Vector2.Zero, Vector2.One);
        Dress(cars, Pictures.carSprites, seconds: 0);
        FadeEach(tyres, 1, seconds: 0);
    }

    protected override void OnAnswer(Answer answer) => SettleOptions();

    protected override void OnCorrect(Answer answer) => Enlarge(answer.Object, Grown);

    /// <summary>
    /// Doesn't wait for the flight, since the task is already complete when it returns.
    /// </summary>
    protected override Task ShowAnswer()
    {
        ShowRightOptions();
        FlyIntoRow(Options.First(option => option.IsCorrect));
        return Task.CompletedTask;
    }

    /// <summary>The last cars stay for the farewell.</summary>
    protected override void ClearOptions()
    {
        // ChallengeId counts from 1, so it equals the length in the last challenge. With five,
        // challenges 1 to 4 fade the row and the cars as well, and the fifth only the signs.
        if (ChallengeId < oppObjects.Length)
            FadeOutOppSprites();
        else
            FadeAllOptions(SkipFadeTime);
    }

    private void Enlarge(SceneObject sign, float scale) =>
        StartRoutine(() => Growth.ScaleObject(sign, ScaleTime, scale));

    /// <summary>
    /// Works on the parents, so a sign's own scale, set by Enlarge, is left alone.
    /// </summary>
    private void SettleOptions()
    {
        foreach (var holder in Options.Select(option => option.interactionObject.Parent!))
        {
            holder.Require<Animator>().SetTrigger(RestTrigger);
            holder.Scale = Vector2.One;
        }
    }

    /// <summary>
    /// Pairs by position and stops at the shorter array. With 0 seconds the things show at once.
    /// </summary>
    private void Dress(SceneObject[] things, Sprite[] pictures, double seconds)
    {
        foreach (var (thing, picture) in things.Zip(pictures))
        {
            thing.Picture().Sprite = picture;
            Fade(thing, 1, seconds);
        }
    }

    /// <summary>What the clouds of the row and the cars look like in one challenge.</summary>
    public sealed record OppSpecificOptions(Sprite[] oppSprites, Sprite[] carSprites);
}
