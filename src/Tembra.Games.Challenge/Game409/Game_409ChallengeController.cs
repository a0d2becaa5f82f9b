/*
 * Shows the pictures in the middle of a tap challenge and makes the second vanish with the right
 * option. OnOptionsShown sets up both; in the first three challenges FadeInMiddleImage2 then
 * replaces the first with the second, while later ones start with the second. OnCorrect stores the
 * index that PoofOutCorrectOption needs, so it has to run before it. The second mouth speaks once
 * the intro is over, the first from the start of the ending.
 */
namespace Tembra.Games.Challenge.Game409;

/// <summary>
/// Up to challenge 3 a first picture gives way to the second. That one vanishes together with the right answer.
/// </summary>
public sealed class Game_409ChallengeController : ChallengeTapController
{
    /// <summary>The last challenge that has a first picture.</summary>
    public const int LastWithTwoPictures = 3;

    private const double MakeRoomTime = 0.25;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;
    public required SpriteRenderer middleImage_1;
    public required SpriteRenderer middleImage_2;

    /// <summary>Where the first picture makes room for the word, and how small it gets there.</summary>
    public required (Vector2 Place, float Scale) aboveWord;

    // By challenge.
    public required IReadOnlyList<Sprite> middleSprites_1;
    public required IReadOnlyList<Sprite> middleSprites_2;

    public required SceneObject middleImage2Poof;
    public required SceneObject correctPoof;
    public required FigureMaterial AvatarMaterial;
    public required FigureMaterial HostMaterial;

    /// <summary>The option that was last tapped correctly.</summary>
    private int correctId;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            FeedbackWaits = true,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public override int QuestionId => ChallengeId;

    public void FadeInMiddleImage2()
    {
        middleImage_1.Owner.MoveTo(aboveWord.Place, MakeRoomTime);
        middleImage_1.Owner.ScaleTo(aboveWord.Scale, MakeRoomTime);
        // The second picture fades in over the shrunken first, which is hidden only after that
        // fade, so the thing stays visible throughout.
        After(
            MakeRoomTime,
            () =>
            {
                Fade(middleImage_2, 1);
                After(FadeSpeed, () => middleImage_1.Alpha = 0);
            }
        );
    }

    public void PoofOutCorrectOption()
    {
        var option = OptionObject(correctId);
        // Both go off before they go on, so a poof still active from an earlier round is activated
        // anew at the new place.
        middleImage2Poof.Active = correctPoof.Active = false;
        correctPoof.Position = option.Position;
        middleImage2Poof.Active = correctPoof.Active = true;
        FadeEach([middleImage_2, option.Picture()], 0);
    }

    public void FadeAvatarAndHost(bool fadeout) => FigureMaterial.Fade(this, fadeout, AvatarMaterial, HostMaterial);

    public override void IntroFinished()
    {
        base.IntroFinished();
        this.SpeakWith(secondMoutResolver, gestures: false);
    }

    public override void StartEndGameAnimation()
    {
        this.SpeakWith(firstMoutResolver, gestures: true);
        base.StartEndGameAnimation();
    }

    protected override void OnOptionsShown(int challenge)
    {
        bool hasFirst = challenge <= LastWithTwoPictures;
        // Challenges count from 1: number 3 reads index 2, the last first picture. Place and scale
        // are reset because FadeInMiddleImage2 left them moved and shrunken.
        if (hasFirst)
            (middleImage_1.Sprite, middleImage_1.Owner.Position, middleImage_1.Owner.Scale) = (
                middleSprites_1[challenge - 1],
                middleImage_2.Owner.Position,
                Vector2.One
            );
        middleImage_2.Sprite = middleSprites_2[challenge - 1];
        (middleImage_1.Alpha, middleImage_2.Alpha) = hasFirst ? (1, 0) : (0, 1);
    }

    protected override void OnCorrect(Answer answer) => correctId = answer.Index;

    /// <summary>
    /// Clears the picture even if no right tap has made it poof away.
    /// </summary>
    protected override void OnChallengeEnding(int challenge) => Fade(middleImage_2, 0);
}
