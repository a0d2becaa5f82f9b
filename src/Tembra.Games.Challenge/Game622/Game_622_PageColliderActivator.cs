using Tembra.Games.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game622;

/// <summary>Keeps the letter's tap area, and its focus frame, on the letter of the page that is shown.</summary>
public sealed class Game_622_PageColliderActivator : Component
{
    /// <summary>Its children are the pages, and each page's second child is its letter.</summary>
    public required SceneObject pages;
    public required BoxCollider letterCollider;
    public required SpriteBorder SpriteBorder;
    public required Override_Game_622_New_ChallengeController game_622_New_ChallenegeController;

    protected override void OnUpdate()
    {
        var game = game_622_New_ChallenegeController;
        for (var index = 0; index < LetterBook.PageCount; index++)
        {
            if (pages.Children[index] is not { Active: true } page)
                continue;
            (letterCollider.Offset, letterCollider.Size) = (
                game.LetterColliderOffset[index],
                game.LetterColliderSize[index]
            );
            letterCollider.Owner.Position = page.Children[1].Position;
            SpriteBorder.Frame(letterCollider.Owner, page.Children[1].Picture().LocalBounds);
        }
    }
}
