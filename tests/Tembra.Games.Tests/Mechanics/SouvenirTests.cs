using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class SouvenirTests
{
    /// <summary>In Spanish, elephants are among the answers. The oranges lie in their basket.</summary>
    [Theory]
    [InlineData("ESP_GP_Game_588", "elephant", false)]
    [InlineData("Game_127", "orange", true)]
    public void What_looks_like_an_answer_is_kept_apart_from_the_play_unless_it_has_a_place(
        string scene,
        string souvenir,
        bool hasPlace
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(Playtester.Find(scene).Rounds.Count);

        var kept = World
            .FindAll<SpriteRenderer>()
            .Where(picture => picture.Sprite?.Name == souvenir && picture.Owner.Parent?.Name == "Play")
            .Select(picture => picture.Owner.Position)
            .ToList();
        Assert.NotEmpty(kept);
        Assert.All(kept, place => Assert.Equal(hasPlace, Floor.Play.Contains(place)));
    }
}
