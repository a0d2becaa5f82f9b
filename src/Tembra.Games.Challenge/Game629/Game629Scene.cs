/*
 * Builds a game in which a picture is dragged onto the empty page of a riddle book, and the
 * finished books are put on a shelf at the end. Build makes the drop area, the options, the table
 * and the hidden shelf, then the controller with one open book per round, and then the steps that
 * open and close those books. WriteTidying adds the last part: small books that can be dragged,
 * and a pinned section that sends up the ones left over. Books, closing sections and rounds are
 * paired by position, so their order must agree.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using Game = Tembra.Games.Challenge.Game629.Override_Game_629_Challenge_Controller;

namespace Tembra.Games.Challenge.Game629;

/// <summary>
/// In the cave, the child gives each book of riddles its picture back, and then puts the books on the shelf.
/// </summary>
public sealed class Game629Scene() : ChallengeScene(629, Setting.Cave, new Riddles(level: 3))
{
    private const float PageOffset = 1.58f;
    private const float ShelfTop = 0.2f;
    private const float BooksOnGround = -2.7f;

    /// <summary>
    /// The middle of the right-hand page: x = -1.78 + 1.58 = -0.2. The picture inside a book has
    /// the same offset, so both meet once the book lies on the lectern.
    /// </summary>
    private static readonly Vector2 EmptyPage = Game.Lectern + Vector2.UnitX * PageOffset;

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story =>
        new("These magic books have lost their pictures!", "¡Estos libros mágicos perdieron sus dibujos!");

    protected override void Build(Stage stage)
    {
        Fixtures.SharedRewards();
        var page = new SceneObject("Empty page", stage.Play) { Position = EmptyPage };
        // It marks where a drop counts, and leaves the pointer to the pictures.
        page.Add(new BoxCollider { Size = new(3, 3), TakesPointer = false });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.2f),
                Layout = Layout.Column(3.7f, height: 7.4f, y: 0),
                Motion = Motions.Bob,
                DropOn = [page],
                LeavesPicture = false,
            }
        );
        var table = stage.Prop(
            stage.Furniture.Table(520, 110).WithPivot(0.5f, 0.93f),
            Game.Lectern - Vector2.UnitY * 1.7f,
            order: -9
        );
        // Stays hidden until the finale, where the table fades and the shelf takes over.
        var shelf = stage.Shelf(560, new Vector2(0, ShelfTop), order: -9).Hidden();
        shelf.Name = Game_629_EndSequencePlay.Shelf;
        // Reaches from 0.5 below the shelf to 2 above it, so a book let go over the shelf counts
        // as touching it. Its places, 0.8 above, lie inside.
        shelf.Add(BoxCollider.Over(new(new(-3.5f, -0.5f), new(3.5f, 2)))).TakesPointer = false;

        // Written before the controller is made, because the starts of these sections become its
        // timetoJump.
        var closings = stage.Each(round => round.Section("the book closes", game => game.CorrectAnswerFinished));
        var game = stage.Controller(
            new Game
            {
                books = stage.Each(round => OpenBook(stage, round)),
                timetoJump = Array.ConvertAll(closings, closing => closing.Start),
                particleSystem = Fx.StarBurst.Create(),
                shelf = shelf,
                audioClipNew = Sounds.Snap,
            }
        );
        foreach (var (round, book, closing) in stage.Rounds.Zip(game.books, closings))
        {
            round.Question.Before.Signal(() => game.ResetPosition(book), "lay the book out").Sound(Sounds.PageTurn);
            // Book and riddle were both made unseen, so each needs a fade of its own. The picture
            // is not faded in, as it would give the answer away.
            foreach (var part in (SceneObject[])[book, book.Part(Game.Riddle)])
                round.Question.Before.Signal(() => game.GivenFadeInOptions(part), "open the book");
            // A round answered rightly jumps to its own closing section instead of running on.
            round.Correct.End = game.JumTimelinegivenfloat;
            // A skipped round closes its book by the same steps. The wait of 0.5 equals the
            // controller's fade time, so the book is gone before the script goes on.
            Steps
                .Together([closing.Before, round.Skip.After])
                .Signal(() => game.FadeObjects(book), "close the book")
                .Wait(0.5);
        }
        WriteTidying(stage, game, table);
    }

    /// <summary>The books stand on the ground by then, so that only one thing looks like a shelf.</summary>
    private static void WriteTidying(Stage stage, Game game, SceneObject table)
    {
        var (keyboard, finished) = (
            new Override_Game_629_KeyBoardAccessibilityGeneric(),
            new SceneObject("Finished books", stage.Play)
        );
        stage.Keyboard = keyboard;
        foreach (var round in stage.Rounds)
        {
            // The cover carries the picture that solved the riddle, which tells the small books
            // apart.
            var cover = Cover(Hue.At(round.Index)).With(round.Lesson.Right[0].Picture);
            // A book and its likeness share this x. The book starts at y = -2.7, and its place on
            // the shelf is at 0.2 + 0.8 = 1.
            var x = stage.InRow(round, step: 1.32f);
            var book = stage.Prop(cover, new Vector2(x, BooksOnGround), parent: finished).Touchable();
            book.Add(new SortingGroup { Order = 10 });
            book.Add(new TransformAnimation { speed = 12 });
            var script = book.Add(
                new Game_629_EndSequencePlay
                {
                    challengeControllerInstance = game,
                    shellObjects = stage.Prop(cover, new Vector2(x, ShelfTop + 0.8f)).Hidden(),
                }
            );
            // The condition is tested during play, so a book already on its way to the shelf gets
            // no turn.
            stage.Key.Ending.Add(
                new Turn(Move.Drag(book, script.shellObjects.Position)) { When = () => script.CanBeDragged }
            );
        }

        var finale = stage.Finale(finished, new("Put the books on the shelf.", "Pon los libros en el estante."));
        finale.Before.Fade(table, 0).Show(game.shelf).Play(game.shelf, Motions.PutUp);
        finale.After.Signal(game.HandGestureremove);
        // The timeline stops here and goes on when the books are placed or the wait runs out.
        finale.End = game.EndSequenceStart;

        // Runs as well when the child has placed all the books. Each of them then ignores the
        // event, and the sound and the stars still come.
        var tidying = stage.Script.Pinned("the rest go by themselves", Game.TidyingTime);
        // The keyboard lets go first, so that it holds no book when the flights begin.
        tidying
            .Before.Signal(keyboard.InitDragFalseSet)
            .Signal(game.EndAnimationForEndSequneceStarts)
            .Sound(Sounds.Magic)
            .Wait(1);
        // The start of the ending is read when the section ends, not while the script is still
        // being written.
        tidying.End = () => game.JumpToSpecificInstanceinTimelien(stage.Ending.Start);
    }

    /// <summary>With the riddle, and the picture that belongs beside it.</summary>
    private static SceneObject OpenBook(Stage stage, StagedRound round)
    {
        // Lies at the origin until ResetPosition moves it to the lectern. The riddle and the
        // picture are its children and move with it.
        var book = stage.Prop(Pages(stage, Hue.At(round.Index)), Vector2.Zero, parent: round.Group, order: -6).Unseen();
        stage
            .Prop(
                Printing.Paragraph(round.Lesson.Question.Shown(stage.Language), 210, 26),
                -Vector2.UnitX * PageOffset,
                parent: book,
                order: -4
            )
            .Named(Game.Riddle)
            .Unseen();
        // Stays hidden while the riddle is open. As the target's sprite object it takes the place
        // of the dragged picture, which is switched off when it lands.
        var picture = stage
            .Prop(round.Right.Choice.Picture, Vector2.UnitX * PageOffset, size: 2, book, order: -4)
            .Hidden();
        (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (picture, false);
        return book;
    }

    private static Sprite Pages(Stage stage, Hue hue) =>
        Composed.Painted(
            $"{hue} riddle book",
            530,
            280,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Box(-262, -137, 524, 274, 16), new Ink(hue.Color), 4);
                s.Flat(Box(-248, -124, 496, 246, 6), new Ink(Palette.Paper));
                s.Flat(Box(-9, -124, 18, 246), Ink.Dusk.Alpha(0.1f));
                // The slot's place is worked out from PageOffset in pixels, so it stays under the
                // picture if the offset changes.
                canvas.DrawFitted(
                    stage.Furniture.Slot(),
                    Composed.Around(PageOffset * Screen.PixelsPerUnit, 0, 200, 200)
                );
            }
        );

    private static Holder Cover(Hue hue) =>
        new(
            $"{hue} small book",
            102,
            130,
            Composed.Around(6, 0, 62, 62),
            s =>
            {
                s.Bold(Box(-48, -62, 96, 124, 8), new Ink(hue.Color), 3);
                s.Flat(Box(-46, -60, 12, 120), Ink.Dusk.Alpha(0.25f));
                // The label's centre is x = -29 + 70 / 2 = 6, the same as that of the picture's
                // area above, so the two must move together.
                s.Flat(Box(-29, -38, 70, 76, 10), new Ink(Palette.Paper));
            }
        );
}
