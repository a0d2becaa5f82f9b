/*
 * Asks the child to match faces to feelings, first by name and then from short stories with a
 * picture. EasyToHard holds all the facts, and Facts passes them to FactLesson, in a changed order
 * at level 1. Face builds the plain naming facts, while the story facts are written out and get
 * their picture through Told. The static sprites are painted scenes for those stories, and the
 * shared clue lines keep a feeling's hint the same in both kinds of fact.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Children;
using Tembra.Art.Sketching;
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the face for a feeling, and later tells how somebody in a story feels.</summary>
public sealed class Feelings(int level) : FactLesson(Strand.Community, level)
{
    /// <summary>
    /// These clues describe what is drawn on the face and not the feeling, so they must change if
    /// the face pictures do. Most of them serve twice, once for naming the face and once for a
    /// story.
    /// </summary>
    private static readonly Line Smile = new("Look for a big smile.", "Busca una gran sonrisa.");
    private static readonly Line Tear = new("Look for a tear.", "Busca una lágrima.");
    private static readonly Line Frown = new(
        "Look for eyebrows that point down.",
        "Busca unas cejas que apunten hacia abajo."
    );
    private static readonly Line Yawn = new("Look for a yawn.", "Busca un bostezo.");
    private static readonly Line Gasp = new("Look for a round, open mouth.", "Busca una boca abierta y redonda.");
    /// <summary>
    /// Used for the scared face, both when it is named and in the story about thunder.
    /// </summary>
    private static readonly Line Blue = new(
        "Look for a face that is blue at the top.",
        "Busca una cara con la frente azul."
    );

    private static readonly Sprite Hug = Composed.Painted(
        "Grandma hugs Ana",
        210,
        150,
        canvas =>
        {
            // What is drawn later lies on top: Ana comes in front of Grandma, and the heart in
            // front of both.
            canvas.DrawFitted(Grandma, Composed.Around(-38, 6, 132, 132));
            canvas.DrawFitted(Girl, Composed.Around(46, 20, 108, 108));
            canvas.DrawFitted(Shapes.Heart.In(Hue.Red), Composed.Around(36, -52, 44, 44));
        }
    );

    private static readonly Sprite DeepBreath = Composed.Painted(
        "Leo breathes out",
        230,
        190,
        canvas =>
        {
            canvas.DrawFitted(ChildPortrait.Head(Playmates.Leo), Composed.Around(-38, 0, 186, 186));
            // Three strokes that start at the same x, 48, one below the other, and run to the
            // right, away from Leo's head.
            new Sketch(canvas).Line("M48 6H84Q102 6 102-8T88-20M48 24H96M48 42H76Q92 42 92 54T80 64", Paints.Cobalt, 7);
        }
    );

    /// <summary>The blanket hides what her face shows.</summary>
    private static readonly Sprite Bedtime = Composed.Painted(
        "Mia in her bed",
        210,
        150,
        canvas =>
        {
            canvas.DrawFitted(Bed, Composed.Around(0, 20, 200, 200));
            canvas.DrawFitted(ChildPortrait.Head(Playmates.Mia), Composed.Around(-38, -22, 96, 96));
            // Painted last so that it covers the bed and the head. Drawn any earlier, it would
            // leave the face in view and could give away the answer.
            new Sketch(canvas).Bold(Forms.Box(-82, 0, 176, 44, 14), Paints.Cobalt, 4);
        }
    );

    private static readonly Sprite DroppedCone = Composed.Painted(
        "Leo and his dropped ice cream",
        210,
        150,
        canvas =>
        {
            canvas.DrawFitted(ChildPortrait.Sad(Playmates.Leo), Composed.Around(-44, -4, 200, 200));
            // Painted before the cone so that it lies beneath it. It shares the cone's x of 62.
            new Sketch(canvas).Flat(Forms.Oval(62, 62, 42, 10), 0xFBE3B8);
            // Moving first and turning second makes the cone turn around its own spot at (62, 14).
            // The other way round, the shift itself would be turned and the cone would land
            // elsewhere.
            canvas.Translate(62, 14);
            // This is 12 degrees short of a half turn, so the cone lies upside down and a little
            // tilted.
            canvas.RotateDegrees(168);
            // Drawn at the origin, because the canvas has already been moved. The move and the
            // turn stay in force, so anything painted after this would be shifted as well.
            canvas.DrawFitted(IceCream, Composed.Around(0, 0, 108, 108));
        }
    );

    public override int Months => ByLevel(36, 41, 47, 53);
    public override Line Title => new("Feelings", "Las emociones");
    public override Line Invitation => new("Let's talk about feelings!", "¡Vamos a hablar de las emociones!");

    /// <summary>The first level leaves surprise and fear for later, since young children mix them up.</summary>
    protected override IReadOnlyList<Fact> Facts =>
        Level > 1 ? EasyToHard : [.. EasyToHard[..4], .. EasyToHard[6..8], .. EasyToHard[4..6], .. EasyToHard[8..]];

    /// <summary>
    /// Built once for each lesson and then kept. Facts cuts this list by position: 0 to 3 name
    /// faces, 4 and 5 are surprise and fear, and 6 and 7 are the hug and the ice cream. Level 1
    /// plays 0 to 3, 6, 7, 4, 5 and then 8 to 11, so no fact is lost, but a new one in the first
    /// eight places means changing the cuts. Faces that are easily confused are kept apart: the
    /// sleepy face is never a wrong answer for the tired one, nor the crying face for the sad one.
    /// </summary>
    private Fact[] EasyToHard =>
        field ??= [
            Face(HappyFace, Smile, SadFace, AngryFace, ScaredFace),
            Face(SadFace, Tear, HappyFace, SillyFace, AngryFace),
            Face(AngryFace, Frown, HappyFace, SleepyFace, SurprisedFace),
            Face(TiredFace, Yawn, HappyFace, AngryFace, ExcitedFace),
            Face(SurprisedFace, Gasp, SadFace, AngryFace, SleepyFace),
            Face(ScaredFace, Blue, HappyFace, CalmFace, SillyFace),
            new(
                new(
                    "Ana gets a big hug from Grandma. How does Ana feel?",
                    "La abuela le da un gran abrazo a Ana. ¿Cómo se siente Ana?"
                ),
                Smile,
                new("Ana feels happy.", "Ana se siente feliz."),
                HappyFace,
                SadFace,
                AngryFace,
                ScaredFace
            )
            {
                Told = Hug,
            },
            new(
                new(
                    "Leo dropped his ice cream. How does Leo feel?",
                    "A Leo se le cayó su helado. ¿Cómo se siente Leo?"
                ),
                Tear,
                new("Leo feels sad. It is okay to feel sad.", "Leo se siente triste. Está bien sentirse triste."),
                SadFace,
                HappyFace,
                SillyFace,
                SleepyFace
            )
            {
                Told = DroppedCone,
            },
            new(
                new(
                    "Mia played all day, and now it is bedtime. How does Mia feel?",
                    "Mía jugó todo el día y ya es hora de dormir. ¿Cómo se siente Mía?"
                ),
                Yawn,
                new("Mia feels tired.", "Mía se siente cansada."),
                TiredFace,
                ScaredFace,
                SurprisedFace,
                AngryFace
            )
            {
                Told = Bedtime,
            },
            new(
                new(
                    "Someone knocked down Sam's tower on purpose. How does Sam feel?",
                    "Alguien tiró la torre de Sam a propósito. ¿Cómo se siente Sam?"
                ),
                Frown,
                new(
                    "Sam feels angry. A deep breath can help.",
                    "Sam se siente enojado. Respirar hondo le puede ayudar."
                ),
                AngryFace,
                HappyFace,
                SleepyFace,
                LovingFace
            )
            {
                Told = ToyBlocks.ToppledTower,
            },
            new(
                new(
                    "Loud thunder booms in the dark. How does Ana feel?",
                    "Suena un trueno muy fuerte en la oscuridad. ¿Cómo se siente Ana?"
                ),
                Blue,
                new(
                    "Ana feels scared. She can tell a grown-up.",
                    "Ana se siente asustada. Puede contárselo a un adulto."
                ),
                ScaredFace,
                SillyFace,
                LovingFace,
                HappyFace
            )
            {
                Told = Storm,
            },
            new(
                new(
                    "Leo takes slow, deep breaths. How does Leo feel now?",
                    "Leo respira hondo y despacio. ¿Cómo se siente ahora?"
                ),
                new("Look for a quiet, peaceful face.", "Busca una cara tranquila."),
                new("Leo feels calm.", "Leo se siente tranquilo."),
                CalmFace,
                AngryFace,
                ScaredFace,
                CryingFace
            )
            {
                Told = DeepBreath,
            },
        ];

    private static Line Find(Thing face) => Says($"Find {face.English.The}.", $"Busca {face.Spanish.The}.");

    /// <summary>
    /// Makes a fact without a story picture. The faces after the clue are the wrong answers and
    /// must not match that clue, or two answers would seem right.
    /// </summary>
    private static Fact Face(Thing face, Line clue, params Thing[] wrong) =>
        new(Find(face), clue, ThatIs(face), face, wrong);
}
