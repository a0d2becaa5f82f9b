/*
 * Runs the two-star game: it shows the sentence and words of the current challenge, unveils the
 * right star and fills a window on the rocket. The arrays are in challenge order while challenge
 * numbers start at 1, hence the "- 1" at each lookup. The scene signals SetStarsOnRocket once a
 * round is solved.
 */
namespace Tembra.Games.Challenge.Game632;

/// <param name="starText">The left picture, and the right one.</param>
public sealed record StarText(Sprite[] starText);

/// <summary>Two stars bear a word each. The right one loses its veil, and then a star is set on the rocket.</summary>
public sealed class Game_632_Challenge_Controller : ChallengeTapController
{
    // The parts of a star.
    public const string Veil = "Veil";
    public const string Word = "Word";

    private const double UnveilTime = 0.5;
    private const double QuickTime = 0.35;

    // By challenge.
    public required SpriteRenderer[] starsOnRocket;
    public required Sprite[] stars;
    public required StarText[] starTexts;
    public required Sprite[] upperSentences;

    public required SceneObject leftStarText;
    public required SceneObject rightStarText;
    public required SceneObject upperSentenceGO;

    /// <summary>
    /// The automatic wiggle is set to Never because OnWrong starts it.
    /// </summary>
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            CorrectHold = PlayRules.UsualHold,
            WrongWiggle = WiggleMoment.Never,
            WiggleTime = 0.3,
            ThirdWrongAnswer = GiveUpRule.Skipped with { MarksTimeOut = true },
        };

    public override void Celebrate() => ShowFrontAvatar();

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickTime);

    /// <summary>
    /// Changes the sprite of the window that is already on the rocket, then plays the sparkle at
    /// that window's position.
    /// </summary>
    public void SetStarsOnRocket()
    {
        var place = starsOnRocket[ChallengeId - 1];
        place.Sprite = stars[ChallengeId - 1];
        sparkle?.PlayAt(place.Owner.Position);
    }

    /// <summary>The sparkle belongs to the rocket.</summary>
    protected override void SparkleFor(Answer answer) { }

    /// <summary>
    /// Alpha goes back to 1 because the sign is created unseen.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        (upperSentenceGO.Picture().Sprite, upperSentenceGO.Picture().Alpha) = (upperSentences[challenge - 1], 1);
        UpdateStarText();
    }

    protected override void OnCorrect(Answer answer) => Fade(VeilOf(answer.Option), 0, UnveilTime);

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    /// <summary>
    /// Unveils the right star without an answer, in 0.35 seconds instead of 0.5.
    /// </summary>
    protected override void OnLost(int challenge) =>
        FadeEach(Options.Where(option => option.IsCorrect).Select(VeilOf), 0, QuickTime);

    /// <summary>
    /// Relies on the option's object being the star, which has a child named Veil.
    /// </summary>
    private static SceneObject VeilOf(OptionDataContainer option) => option.interactionObject.Part(Veil);

    private void UpdateStarText()
    {
        // Index 0 is the left word, in the order that the scene's Sides gives.
        var words = starTexts[ChallengeId - 1].starText;
        (leftStarText.Picture().Sprite, rightStarText.Picture().Sprite) = (words[0], words[1]);
    }
}
