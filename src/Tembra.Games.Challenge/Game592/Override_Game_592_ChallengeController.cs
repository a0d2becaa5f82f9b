/*
 * Runs a drag game in which a flower that reaches its target disappears and the middle object
 * takes over its picture. A right drop goes from PlaceOption through a glide and PutInVase to
 * CorrectAnsReactionAfterDrag, which fades the options, plays the reward and then lets the base
 * class go on. ShowAnswer sends the right option along the same glide. OnChallengeStarting undoes
 * these changes, so the middle object and the options are ready for the next challenge.
 */
namespace Tembra.Games.Challenge.Game592;

/// <summary>
/// The middle object takes the picture of the right option, which after three wrong drops glides there by itself.
/// </summary>
public sealed class Override_Game_592_ChallengeController : ChallengeController
{
    private const double RewardTime = 0.3;

    public required SceneObject middleObject;
    public required Sprite middleObjectSprite;

    /// <summary>The host's usual mouth, and the one of its other view.</summary>
    public required SpriteResolver[] zuvoMouths;
    public required SceneObject[] EndGameObj;
    /// <summary>
    /// Runs parallel to EndGameObj: the index of the chosen object there picks the time to jump to,
    /// so both arrays need the same order and length.
    /// </summary>
    public required double[] EndGameJumpTime;
    public bool EndGameStarted;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { GivesUpOnDrops = true };

    public void ChangeToUIMouth() => this.SpeakWith(zuvoMouths[1]);

    public void ChangeToNormalMouth() => this.SpeakWith(zuvoMouths[0]);

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            FadeAllOptions(FadeSpeed);
            PlayRewardAt(FirstTarget(Options[objID]).Position);
            await WaitForSecondAsync(RewardTime);
            base.CorrectAnsReactionAfterDrag(optionObj, objID);
        });

    protected override void OnChallengeStarting(int challenge)
    {
        middleObject.Picture().Sprite = middleObjectSprite;
        foreach (var option in Options)
        {
            (option.interactionObject.Active, option.interactionObject.LocalPosition) = (true, Vector2.Zero);
            // FadeAllOptions has faded the options after a right answer, and white brings back
            // full colour and alpha.
            foreach (var picture in option.FadingSprites())
                picture.Color = Color.White;
        }
    }

    protected override void OnAnswer(Answer answer) => Wiggles.Stop(answer.Object);

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    /// <summary>
    /// Empty because CorrectAnsReactionAfterDrag fades the options itself, once the glide has
    /// ended.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer) =>
        Glide(
            answer.Option,
            option =>
            {
                PutInVase(option);
                CorrectAnsReactionAfterDrag(option, answer.Index);
            }
        );

    protected override void SettleOption(Answer answer) => effectManagerInstance.PutDown(answer.Object);

    protected override async Task ShowAnswer()
    {
        var right = Options.First(option => option.IsCorrect);
        Glide(right, PutInVase);
        // Glide returns nothing to await, so the option going inactive in PutInVase is the sign
        // that it has arrived.
        await Wait.Until(() => !right.interactionObject.IsActive);
        await base.ShowAnswer();
    }

    private void PutInVase(SceneObject option)
    {
        var flower = option.Picture().Sprite!;
        middleObject.Picture().Sprite = flower.Fitted(middleObjectSprite.Size.X, middleObjectSprite.Size.Y);
        option.Active = false;
    }

    private static SceneObject FirstTarget(OptionDataContainer option) => option.targetObjData[0].targetObject!;

    private static void Glide(OptionDataContainer option, Action<SceneObject> arrived) =>
        TransformAnimation.Fly(option.interactionObject, FirstTarget(option).Position, withScaling: false, arrived);
}
