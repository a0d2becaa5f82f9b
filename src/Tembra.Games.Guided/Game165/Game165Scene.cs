/*
 * Builds a tap game about the parts of a book, with a pile that shows the progress. Book 0 lies
 * there from the start with the worm on it, and each solved round earns one more book and lifts
 * the worm by one Thickness. OnPile gives the heights for both ends of that move, so books and
 * worm stay in step through round.Number. The controller gets the poof, which is created here with
 * its animator.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game165;

/// <summary>
/// In the classroom, the child finds the parts of a book, and a bookworm's pile of books grows under it.
/// </summary>
public sealed class Game165Scene() : GuidedScene(165, Setting.Classroom, new BookParts(level: 2))
{
    private const float Thickness = 0.42f;
    private static readonly Vector2 Pile = new(0, -3.7f);

    /// <summary>
    /// The name has to match the trigger that the controller sets, or no cloud is released.
    /// </summary>
    private static readonly AnimationClip Puff = new AnimationClip("PlayPoof", 0.3f).Cue(
        0.01f,
        cloud => cloud.Require<ParticleEmitter>().Play()
    );

    protected override Line Story =>
        new("The bookworm wants to know all about books!", "¡El gusanito quiere saberlo todo sobre los libros!");

    /// <summary>A book has four sides, so the last round asks for one of them again, in other words.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < 5 ? round : round with { Question = round.Reminder, Hint = round.Question };

    protected override void Build(Stage stage)
    {
        var poof = Fx.Poof.Create().Owner;
        poof.Scale = new Vector2(1.8f);
        // Default leads to no clip, which leaves the animator at rest between puffs.
        poof.Add(new Animator { States = new AnimationSet().With(Puff).OnTrigger("Default", null) });
        stage.Controller(new GP_Game_165_Override { poof = poof });
        stage.Options(
            new()
            {
                IsBare = true,
                Layout = Layout.Row(y: 2.15f, width: 7.5f),
                Size = new(2.5f, 2.8f),
            }
        );
        stage.Exhibits(
            stage.Rounds.Skip(1).Select(round => round.Right.Choice.Picture),
            new Vector2(0, 2.1f),
            step: 1.75f
        );

        stage.Prop(Lying(0), Pile).OnShadow();
        var worm = stage.Prop(
            Pictures.Caterpillar.Sprite.WithPivot(0.5f, 0.08f),
            OnPile(books: 1),
            size: 1.5f,
            order: 2
        );
        foreach (var round in stage.Rounds)
        {
            var (pile, higher) = (OnPile(round.Number), OnPile(round.Number + 1));
            // Sets the worm to the height for this round instead of relying on where the last move
            // left it.
            round.Prepare(() => worm.Position = pile);
            round.Correct.Before.Play(round.Right.Object, Motions.Hop).IsGlad(worm);
            // In round 2 the worm rises from y = -2.86 to -2.44, the top of book 2.
            round.Solved.After.Move(worm, higher, 0.6, hop: 0.8f).Wait(0.3);
        }
        // Book n lies n thicknesses above the first, and odd ones are shifted by 0.18 so that the
        // pile looks uneven: book 3 is at (0.18, -2.44).
        stage.Earns(
            round =>
                stage.Prop(Lying(round.Number), Pile + new Vector2(round.Number % 2 * 0.18f, Thickness * round.Number)),
            Sounds.Thud
        );
    }

    /// <summary>
    /// Counts the first book too: OnPile(1) is y = -3.28, one thickness above Pile.
    /// </summary>
    private static Vector2 OnPile(int books) => Pile + Vector2.UnitY * Thickness * books;

    private static Sprite Lying(int place) =>
        Drawn.Sprite($"lying book {place}", s => s.LyingBook(0, 0, 220, new Ink(Hue.At(place).Color)));
}
