/*
 * Swaps the sprites at the option places: all of them to round 0 when the component starts, then
 * those in use whenever the controller's static event announces a challenge, with both categories
 * taken at the start from the first place.
 */
namespace Tembra.Games.Challenge.Game026;

/// <summary>
/// Gives each option place the letter and the highlight of the current challenge. It lies beside the controller.
/// </summary>
public sealed class LetterHandler : Component
{
    // By option place.
    public required SpriteResolver[] letterSprite;
    public required SpriteResolver[] letterHighlight;
    public required List<LetterStringHolder> letterHolder;

    private string letterCategory = "";
    private string letterHighlightCategory = "";

    public void InitNextChallenge()
    {
        var game = Owner.Require<ChallengeController>();
        // ChallengeId counts from 1 and the name lists from 0, so challenge 3 reads index 2. When
        // there are fewer options than places, the places left over keep the sprites they had.
        Relabel(Math.Min(game.Options.Count, letterSprite.Length), game.ChallengeId - 1);
    }

    protected override void OnEnable() => ChallengeController.OnInitNextChallenge += InitNextChallenge;

    protected override void OnDisable() => ChallengeController.OnInitNextChallenge -= InitNextChallenge;

    protected override void OnStart()
    {
        (letterCategory, letterHighlightCategory) = (letterSprite[0].Category, letterHighlight[0].Category);
        Relabel(letterSprite.Length, round: 0);
    }

    private void Relabel(int places, int round)
    {
        for (int place = 0; place < places; place++)
        {
            letterSprite[place].Set(letterCategory, letterHolder[place].letterName[round]);
            letterHighlight[place].Set(letterHighlightCategory, letterHolder[place].highlightName[round]);
        }
    }
}
