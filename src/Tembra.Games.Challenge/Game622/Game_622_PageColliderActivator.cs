/*
 * Lets one tap area serve all the pages of a book. On each frame it finds the letter whose page is
 * active, takes that page's offset and size from the controller, and moves the area and the focus
 * frame there.
 */
namespace Tembra.Games.Challenge.Game622;

/// <summary>Keeps the letter's tap area, and its focus frame, on the letter of the page that is shown.</summary>
public sealed class Game_622_PageColliderActivator : Component
{
    /// <summary>By page.</summary>
    public required IReadOnlyList<SceneObject> letters;
    public required BoxCollider letterCollider;
    public required SpriteBorder SpriteBorder;
    public required Override_Game_622_New_ChallengeController game_622_New_ChallenegeController;

    protected override void OnUpdate()
    {
        var game = game_622_New_ChallenegeController;
        for (var index = 0; index < letters.Count; index++)
        {
            var letter = letters[index];
            // A letter counts as shown when its parent is active. If none is, the area stays where
            // it was.
            if (letter.Parent is not { Active: true })
                continue;
            (letterCollider.Offset, letterCollider.Size) = (
                game.LetterColliderOffset[index],
                game.LetterColliderSize[index]
            );
            letterCollider.Owner.Position = letter.Position;
            SpriteBorder.Frame(letterCollider.Owner, letter.Picture().LocalBounds);
        }
    }
}
