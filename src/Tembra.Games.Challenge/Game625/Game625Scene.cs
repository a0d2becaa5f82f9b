/*
 * Stages three album pages, each serving WhoHasWhat.RoundsPerPage questions. Build sets up the
 * controller, book and options first, then gives each round its picture and its cues: the first
 * round of a page turns the book, and every round then fades in the options and lets the book be
 * tapped. A tap on the book and a failed prompt share one section of the timeline, which names
 * what each friend has and repeats the question.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game625;

/// <summary>
/// In the park, the child leafs through a party album, and gets a balloon for telling who brought what.
/// </summary>
public sealed class Game625Scene() : ChallengeScene(625, Setting.Park, new WhoHasWhat(level: 2))
{
    private static readonly Vector2 Album = new(0, 2.1f);
    private static readonly Vector2 Knot = new(5.3f, -1);

    /// <summary>
    /// Draws nothing, because the pictures are props of the rounds that lie over the album and not
    /// part of its pages.
    /// </summary>
    private static readonly Sprite EmptyPage = Composed.Drawn("empty page", 2, 2, _ => { });

    public override Sprite Icon => Pictures.Balloon;

    protected override int RoundCount => 3 * WhoHasWhat.RoundsPerPage;

    protected override Line Story =>
        new("Here are the pictures from our party!", "¡Aquí están los dibujos de nuestra fiesta!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        var game = stage.Controller(new Override_Game_625_ChallengeController());
        var book = new PictureBook(stage, Album, Pictures.Gift, Hue.Pink).OnShelf();
        var pages = stage.TakesTaps(
            book,
            new Game_625_BookInteraction { game_625_ChallengeController = game },
            taps: 0
        );
        stage.Options(
            new()
            {
                OnHue = FrameProps.Present,
                Size = new(2.8f, 3.1f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.Keyboard = new Override_Game_625_KeyboardAccessibilityManager();
        // The options wait for FadeInAllOptions, which is signalled before each question, after
        // any page has turned.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.HowToPlay =
            Patter.TapIt
            + new Line("Tap the book to hear about the picture.", "Toca el libro para oír qué hay en el dibujo.");

        foreach (var round in stage.Rounds)
        {
            // The same picture serves the next question, and the last one the farewell.
            round.Stays = round.Number % WhoHasWhat.RoundsPerPage != 0 || round.Number == RoundCount;
            var picture = stage.Prop(
                Mounting.Compose(Fairground.PartySheet, round.Lesson.Shown[0], 0.86f, new Vector2(0, -0.25f)),
                Album,
                parent: round.Group,
                order: 3
            );
            // Index counts from 0, so only the first round of a page gets here. Dividing gives 0,
            // 1 and 2 for the three pages, and the 1 that is added makes them spreads 1, 2 and 3.
            if (round.Index % WhoHasWhat.RoundsPerPage == 0)
            {
                book.AddSpread(EmptyPage, Line.Empty);
                // Hidden until the page has turned, or the new picture would show over the old
                // page.
                picture.Opacity = 0;
                round
                    .Question.Before.TurnsTo(book, round.Index / WhoHasWhat.RoundsPerPage + 1)
                    .Fade(picture, 1)
                    .Wait(0.6);
            }
            round
                .Question.Before.Signal(game.FadeInAllOptions)
                .Signal(() => pages.Enabled = true, "let the book be tapped");

            // The default words are cleared so that a tap on the book tells the picture friend by
            // friend, each pulsing as it is named.
            var telling = round.FailedPrompt.Speech.Clear();
            foreach (var friend in round.Options)
                telling.Play(friend.Object, Motions.Pulse).Say(friend.Choice.Naming);
            telling.Say(round.Lesson.Question);
            // Reached after a failed prompt too, but BookPrompt acts only if a tap on the book led
            // here.
            round.FailedPrompt.End = game.BookPrompt;
        }
        stage.Standing(Pictures.Gift, Knot, size: 0.8f, order: 2);
        stage.Earns(
            round => stage.Prop(Balloon(round.Index), Knot + new Vector2(0, 0.5f)).Animated(Motions.Sway),
            Sounds.Horn
        );
        stage.Reunites(Brought, level: -3.6f, step: 1.6f, size: 1.6f);
    }

    /// <summary>The present that was chosen, with the friend and what they have.</summary>
    private static Sprite Brought(StagedRound round)
    {
        var (owner, front) = (WhoHasWhat.Owner(round.Lesson), FrameProps.Present(Hue.Blue));
        return Mounting.Compose(round.Right.Look!.Holder!, owner, front.ScaleToFit(owner), front.FaceCenter);
    }

    /// <summary>One of a bunch, with its pivot at the end of its string.</summary>
    private static Sprite Balloon(int index) =>
        Drawn.Sprite(
            $"party balloon {index}",
            s =>
            {
                // Three to a row, each further row shifted by 14 and 72: balloon 0 is at (-54,
                // -150), balloon 4 at (14, -222).
                var (x, y) = (54 * (index % 3 - 1) + 14 * (index / 3), -150 - 72 * (index / 3));
                s.TiedBalloon(x, y, 0.44f, new Ink(Hue.At(index).Color));
            }
        );
}
