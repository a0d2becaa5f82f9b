/*
 * Dresses option pictures from arrays indexed by option position, choosing the label and colour
 * within them by challenge. On start it dresses every letter picture for the first challenge;
 * after that, each OnInitNextChallenge event dresses them again for the current one. Both paths go
 * through Dress, which hands the letter and its highlight to Show.
 */
namespace Tembra.App.Spares;

/// <summary>
/// Gives the options of a letter game the letters, highlights and colours of each challenge. A scene can put it beside
/// any controller.
/// </summary>
public sealed class LetterController : Component
{
    private const string IceCategory = "Ice_Bubble";
    private const string IceLabel = "IceShape";

    // By option position.
    public required SpriteResolver[] letterSprite;
    public required SpriteResolver[] letterHighlight;
    public required List<LetterStringHolder> letterHolder;
    public SpriteResolver[] iceShapeResolver = [];
    public int[] iceShapeResolverID = [];

    // By challenge.
    public required Color[] optionColor;
    public required Color[] optionHighlightColor;

    protected override void OnEnable() => ChallengeController.OnInitNextChallenge += InitNextChallenge;

    protected override void OnDisable() => ChallengeController.OnInitNextChallenge -= InitNextChallenge;

    protected override void OnStart() => Dress(letterSprite.Length, round: 0);

    public void InitNextChallenge()
    {
        var challenges = Owner.Require<ChallengeController>();
        // The smaller count keeps positions inside letterSprite when a challenge has more options
        // than pictures. Challenge 1 becomes round 0, the first entry of each array.
        Dress(Math.Min(challenges.Options.Count, letterSprite.Length), challenges.ChallengeId - 1);
    }

    private void Dress(int optionCount, int round)
    {
        for (int position = 0; position < optionCount; position++)
        {
            var labels = letterHolder.ElementAtOrDefault(position);
            Show(letterSprite[position], labels?.letterName, optionColor, round);
            Show(letterHighlight.ElementAtOrDefault(position), labels?.highlightName, optionHighlightColor, round);
            // The shape's label joins the prefix and the id, so id 3 gives IceShape3.
            if (position < iceShapeResolver.Length && position < iceShapeResolverID.Length)
                iceShapeResolver[position].Set(IceCategory, IceLabel + iceShapeResolverID[position]);
        }
    }

    /// <summary>
    /// Colour and label are checked separately: a round past the end of either array leaves that
    /// part as it was.
    /// </summary>
    private static void Show(SpriteResolver? picture, string[]? labels, Color[] colors, int round)
    {
        if (picture is null)
            return;
        if (round < colors.Length)
            picture.Owner.Get<SpriteRenderer>()?.Color = colors[round];
        if (round < labels?.Length)
            picture.Set(picture.Category, labels[round]);
    }
}
