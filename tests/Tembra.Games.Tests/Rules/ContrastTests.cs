/*
 * Checks how an answer looks beside what surrounds it. One test paints an answer like its
 * background and expects the Playtester itself to refuse to play on. The other reads pixels from a
 * screenshot, to show that color does not give the answer away.
 */
using SkiaSharp;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class ContrastTests
{
    [Fact]
    public void A_game_whose_answer_hardly_stands_out_is_at_fault()
    {
        using var tester = new Playtester("GP_Game_029");
        var answer = tester.PlayToTurn(1).Right.Thing;
        var picture = answer.Picture();
        var place = picture.Bounds;
        // The position as a fraction of the bounds keeps the new sprite where the old one was. A
        // position 2 units into a width of 4 gives 0.5.
        var pivot = (answer.Position - place.Min) / place.Size;
        var (width, height) = ((int)(place.Width * Screen.PixelsPerUnit), (int)(place.Height * Screen.PixelsPerUnit));
        // Taken while the answer is left out of the picture, so it holds just what lies behind.
        var behind = RenderTarget.CaptureWhere(place, width, height, thing => !thing.IsWithin(answer));
        foreach (var part in answer.GetAllInChildren<SpriteRenderer>())
            part.Enabled = part == picture;
        (picture.Sprite, picture.Color) = (
            Sprite.FromImage("camouflage", behind).WithPivot(pivot.X, pivot.Y),
            new Color(0.95f, 0.95f, 0.95f)
        );

        // Accepts an exception of any type, so the message checked next is what tells this fault
        // from others.
        var fault = Assert.ThrowsAny<Exception>(tester.PlayToEnd);
        Assert.Contains("hardly stands out", fault.Message, StringComparison.Ordinal);
    }

    /// <summary>The crowns of the hats are all of one color.</summary>
    [Fact]
    public void While_a_question_is_asked_its_answer_looks_like_the_others()
    {
        using var tester = new Playtester("Game_628");
        tester.Perform(tester.PlayToTurn(2).Right);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3);
        // By then all have come.
        tester.Host.Run(2.5);
        using var screen = SKBitmap.FromImage(tester.Host.Screenshot());

        // Samples one pixel for each hat, in the middle and 0.6 units above its lower edge.
        var crowns = tester
            .Game.Options.Select(option => option.interactionObject.Picture().Bounds)
            .Select(hat => Camera.WorldToStage(new(hat.Center.X, hat.Min.Y + 0.6f)))
            .Select(at => screen.GetPixel((int)at.X, (int)at.Y));

        Assert.Single(crowns.Distinct());
    }
}
