/*
 * Plays drawing and counting scenes headlessly and checks what the child would see or could press.
 * A Playtester loads a scene by name and plays as the child; PlayUntil and PlayToTurn bring it to
 * the moment under test, and the test then touches the host itself. The slow-computer test builds
 * its own small scene instead.
 */
using SkiaSharp;
using Tembra.Games.Drawing.Game489;
using Tembra.Games.Drawing.Painting.Counting;
using Tembra.Games.Drawing.Painting.Sand;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class SandAndSoilTests
{
    [Theory]
    [InlineData("Game_23921", false)]
    [InlineData("Game_491", true)]
    public void A_line_during_the_second_task_wakes_the_button_at_once_only_in_some_games(string scene, bool wakes)
    {
        using var tester = new Playtester(scene);
        var game = (DrawingChallengeController)tester.Game;
        // The stroke has to wait for the open canvas, or it would not count as a line of the
        // second task.
        tester.PlayUntil(() => game.ChallengeId == 2 && game.screenCameraController.shouldDetectPaintCanvasInput);

        tester.Host.Stroke(new Vector2(600, 400), new Vector2(660, 440));
        Assert.Equal(wakes, game.greenbutton.Interactable);

        tester.PlayToTurn(2);
        Assert.True(game.greenbutton.Interactable);
    }

    [Theory]
    [InlineData("Game_487")]
    [InlineData("Game_489")]
    [InlineData("Game_23924")]
    public void The_hand_finishes_each_numeral_before_it_is_hidden_and_before_the_canvas_opens(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (DrawingChallengeController)tester.Game;

        foreach (var numeral in World.Find<SpriteRevealController>()!.NumeralsGO)
        {
            // The numeral must be complete while the canvas is still closed. Only then does play
            // go on to the child's turn, by which the numeral must be gone.
            tester.PlayUntil(() => numeral.Require<SpriteReveal>().isObjectRevealved);
            Assert.False(game.screenCameraController.shouldDetectPaintCanvasInput);
            tester.PlayToTurn(game.ChallengeId);
            Assert.False(numeral.Active);
        }
    }

    [Fact]
    public void The_hand_writes_a_curve_on_a_slow_computer_too()
    {
        // At four frames a second the hand jumps far along the ring, so the gaps between its
        // positions must be painted too.
        using var host = new TestHost { FrameTime = 0.25 };
        // Turns run round a circle of radius 2, so a quarter turn gives (0, 2). Steps 0 to 32 of
        // 32 close the ring.
        static Vector2 OnRing(float turns) => 2 * new Vector2(float.CosPi(2 * turns), float.SinPi(2 * turns));
        Game_489_SpriteReveal reveal = null!;
        host.Load(() =>
        {
            var numeral = new SceneObject("Numeral");
            reveal = numeral.Add(
                new Game_489_SpriteReveal
                {
                    strokes = [BezierPath.Through([.. Enumerable.Range(0, 33).Select(step => OnRing(step / 32f))])],
                    numberImage = numeral.Add(new RevealedNumber(new(5)) { Color = new(1, 0, 0) }),
                    handSprite = new SceneObject("Hand").Add(new SpriteRenderer()),
                    poof = new Poof(size: 0.1f),
                    audioSource = numeral.Add(new AudioSource()),
                    speed = 12,
                }
            );
        });
        host.Run(reveal.Duration + 1);

        using var screen = SKBitmap.FromImage(host.Screenshot());
        // World y points up while pixel rows count downwards, hence the minus sign around the
        // middle at (640, 400).
        Assert.All(
            Enumerable.Range(1, 31).Select(step => Screen.PixelsPerUnit * OnRing(step / 32f)),
            at => Assert.Equal(SKColors.Red, screen.GetPixel(640 + (int)at.X, 400 - (int)at.Y))
        );
    }

    [Theory]
    [InlineData("Game_488")]
    [InlineData("Game_490")]
    public void Each_question_shows_just_the_things_that_it_asks_about(string scene)
    {
        using var tester = new Playtester(scene);
        // The things of all the questions are gathered, so one left over from another question
        // breaks the comparison below.
        var things = ((CountingController)tester.Game).OpportunityCountableObjects.SelectMany(group => group).ToList();

        foreach (var (index, round) in Playtester.Find(scene).Rounds.Index())
        {
            tester.PlayToTurn(index + 1);
            Assert.Equal(
                Enumerable.Repeat(round.Quantities[0].Thing.Sprite.Name, round.Quantities[0].Count),
                things.Where(thing => thing.IsLive && thing.Owner.WorldOpacity > 0).Select(thing => thing.Sprite!.Name)
            );
        }
    }

    [Fact]
    public void A_tapped_boat_rests_for_a_moment_and_stays_out_of_reach_once_it_has_faded()
    {
        using var tester = new Playtester("Game_490");
        var game = (CountingController)tester.Game;
        tester.PlayToTurn(1);
        var boat = game.OpportunityCountableObjects[0][0].Owner.Require<Collider>();

        tester.Host.Tap(boat);
        Assert.False(boat.Enabled);
        tester.Host.Run(0.7);
        Assert.True(boat.Enabled);

        // This tap starts another rest just before the fade. Two seconds outlast a rest, shown
        // above to end within 0.7, so its end must not switch the faded boat's collider back on.
        tester.PlayUntil(() => game.challengeCompleted);
        tester.Host.Tap(boat);
        game.CorrectAnswerFinished();
        tester.Host.Run(2);
        Assert.False(boat.Enabled);
    }

    [Fact]
    public void A_press_that_slides_off_the_seed_beds_button_confirms_nothing()
    {
        using var tester = new Playtester("Game_491");
        var game = (DrawingChallengeController)tester.Game;
        tester.PlayUntil(() => game.greenbutton.Interactable);
        var place = TestHost.PlaceOf(game.greenbutton.Owner);

        // The press begins on the button and is released 150 away from it.
        tester.Host.Drag(place, place - new Vector2(0, 150));

        Assert.False(game.challengeCompleted);
        Assert.Equal(game.buttonOriginalSprite, game.greenbutton.Picture.Sprite);
    }
}
