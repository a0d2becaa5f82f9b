/*
 * Joins a picture book about the senses and a game in which a toy bear receives the answers. Seat
 * is the anchor: the bear, the shelf, the round's subjects, the landing place and the hearts are
 * derived from it. Build makes the intro before the controller, which needs its arrow, and hands
 * the controller to Read with the shelf and the pages. Answers land at the bear, who hops after a
 * right one and moves to the middle of the shelf at the ending.
 */
using Tembra.Art.Stories;
using Tembra.Games.Guided.Sets.PageIntros;

namespace Tembra.Games.Guided.Game300;

/// <summary>
/// In the kitchen, Qaro reads a book about a bear's senses, and the child gives the bear the sense that it needs.
/// </summary>
public sealed class Game300Scene() : GuidedScene(300, Setting.Kitchen, new Senses(level: 2))
{
    /// <summary>
    /// Where the bear stands. Only X is replaced for the shelf (0) and the subjects (-1.8), so they
    /// share the height 1.2, and changing Y moves them together.
    /// </summary>
    private static readonly Vector2 Seat = new(2.2f, 1.2f);

    /// <summary>
    /// Kept in a field because it is used twice: its portrait goes to the intro, and the whole
    /// scene is the first page.
    /// </summary>
    private static readonly Tableau Popping = new(
        Setting.Kitchen,
        new(Pictures.Bear, Deed.Gasps),
        new(Pictures.Popcorn)
    );

    public override Sprite Icon => Pictures.TeddyBear;

    protected override Character Host => Character.Qaro;

    protected override Line Story =>
        new("Qaro has a book about a curious bear.", "Qaro tiene un libro sobre un osito curioso.");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var intro = new PageIntro(
            stage,
            Popping.Portrait,
            Hue.Orange,
            new GP_Game_300_InteractionManager { Arrow = true }
        );
        // The arrow must be the intro's own, so that the controller and the book deal with the
        // same object.
        var game = stage.Controller(
            new GP_Game_300_ChallengeController
            {
                birdOption = delivery.Load,
                Arrow = intro.Arrow,
                qaroWindow = stage.Cast.Host.Owner.Require<Collider>(),
            }
        );
        // The scene places the subjects itself in the loop that follows. They are children of the
        // round's group, so they belong to that round and not to the whole game, unlike the bear.
        stage.OwnSubjects();
        foreach (var round in stage.Rounds)
        foreach (var subject in round.Lesson.Shown)
            stage.Standing(subject, Seat with { X = -1.8f }, size: 1.9f, round.Group);
        stage.Options(
            new()
            {
                Layout = Layout.Table(y: PageIntro.TableTop),
                Size = new(2.4f),
                Children = OptionStyle.Cards,
                Input = () => new GP_Game_300_InteractionManager(),
            }
        );
        // The answers return at the same table level as the options, but smaller and closer: 1.75
        // wide steps of 1.85 against a size of 2.4.
        stage.Reunites(round => round.Answer, PageIntro.TableTop, step: 1.85f, size: 1.75f);
        // Despite its name, FadeOutOptions of this controller fades the options in, which is what
        // revealing them takes.
        stage.RevealOptions = game.FadeOutOptions;
        var shelf = stage.Shelf(600, Seat with { X = 0 }, order: -12);
        // A child of the shelf, like the pots on a shelf would be, so it goes with the shelf that
        // is handed to Read.
        var bear = stage.Standing(Pictures.TeddyBear, Seat, size: 2.6f, shelf);
        intro.Read(
            game,
            shelf,
            (
                Popping,
                new(
                    "Bear's ears hear a pop. His eyes see popcorn!",
                    "Osito oye algo con los oídos. ¡Con los ojos ve palomitas!"
                )
            ),
            (
                new Tableau(Setting.Kitchen, new Role(Pictures.Bear, Deed.Holds, Pictures.Bowl)),
                new(
                    "His nose smells butter. His hands feel the warm bowl.",
                    "Con la nariz huele la mantequilla. Con las manos siente el tazón tibio."
                )
            ),
            (
                new Tableau(Setting.Kitchen, new Role(Pictures.Bear, Deed.Holds, Pictures.Popcorn)),
                new(
                    "His tongue tastes the salt. That makes five senses!",
                    "Con la lengua prueba la sal. ¡Son cinco sentidos!"
                )
            )
        );
        // Lands 1.6 above the seat, at (2.2, 2.8), near the bear's head; the hearts appear at 3.2,
        // a little higher.
        delivery.Into(Seat + Vector2.UnitY * 1.6f);
        // From x 2.2 to 0, the middle of the shelf, in one hop of 0.6 seconds at an unchanged
        // height.
        stage.Ending.Before.Move(bear, Seat with { X = 0 }, 0.6, hop: 0.5f);
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Giggle)
            .Play(bear, Motions.Hop)
            .Effect(Fx.Hearts, Seat + Vector2.UnitY * 2);
    }
}
