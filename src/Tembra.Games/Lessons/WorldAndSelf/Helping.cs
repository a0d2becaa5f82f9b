/*
 * Shows somebody in need and asks what would help. Facts lists the needs, and Need turns each into
 * a fact, adds the common question and picks the picture. That choice rests on who needs help and
 * on the right answer, so changing either in the list can change the picture too. The other
 * methods paint these pictures: each takes an existing sprite, makes a canvas with room for what
 * is added, and draws around a middle at 0, 0. What is drawn later lies on top, so the order of
 * the steps matters.
 */
using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Children;
using Tembra.Art.Sketching;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what would help somebody, at home or among friends.</summary>
public sealed class Helping(int level) : FactLesson(Strand.Community, level)
{
    /// <summary>
    /// Need puts this after every sentence about a need, so the entries leave the question out.
    /// </summary>
    private static readonly Line Give = new("What can you bring to help?", "¿Qué puedes traer para ayudar?");

    /// <summary>From the middle of a child's whole picture.</summary>
    private static readonly Vector2 Knee = new(-17, 102);

    public override int Months => ByLevel(40, 46, 51, 55);
    public override Line Title => new("Helping others", "Ayudar a los demás");
    public override Line Invitation => new("Let's be kind helpers!", "¡Vamos a ayudar a los demás!");

    /// <summary>
    /// Built at the first read and then kept by this lesson. The pictures are therefore chosen
    /// once, when the list is made. The thing after the explanation is the right answer, and those
    /// after it are wrong.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Need(
                Baby.With(BabyArt.Hungry),
                new("The baby is hungry.", "El bebé tiene hambre."),
                new("Babies drink milk.", "Los bebés toman leche."),
                new("You can feed the baby with a bottle.", "El biberón le quita el hambre al bebé."),
                Bottle,
                Shoe,
                Drum,
                Hat
            ),
            Need(
                Boy,
                new("Your friend scraped his knee.", "Tu amigo se raspó la rodilla."),
                new("It sticks on, and covers the scrape.", "Se pega y cubre el raspón."),
                new("A bandage covers the scrape.", "La curita cubre el raspón."),
                Bandage,
                Crayon,
                Fork,
                Kite
            ),
            Need(
                Grandpa,
                new("Grandpa is cold.", "El abuelo tiene frío."),
                new("He needs something warm to wear.", "Necesita ponerse algo calentito."),
                new("A coat keeps Grandpa warm.", "El abrigo le quita el frío al abuelo."),
                Coat,
                IceCream,
                Fan,
                Ball
            ),
            Need(
                Plant.With(Greenery.DryPlant),
                new("The plant is dry.", "La planta está seca."),
                new("It needs water.", "Necesita agua."),
                new("You can water it with the watering can.", "La puedes regar con la regadera."),
                WateringCan,
                Crayon,
                Cookie,
                Comb
            ),
            Need(
                Girl,
                new(
                    "Your friend wants to draw, but has only paper.",
                    "Tu amiga quiere dibujar, pero solo tiene papel."
                ),
                new("She needs something to color with.", "Necesita algo para colorear."),
                new("It is kind to share a crayon.", "Eres amable cuando compartes un crayón."),
                Crayon,
                Spoon,
                Sock,
                Pictures.Key
            ),
            Need(
                Man,
                new(
                    "Dad dropped cookie crumbs everywhere.",
                    "A papá se le cayeron migajas de galleta por todas partes."
                ),
                new("You can sweep them up.", "Las puedes barrer."),
                new("A broom sweeps up the crumbs.", "Con la escoba barremos las migajas."),
                Broom,
                Pillow,
                Guitar,
                Book
            ),
            Need(
                Dog,
                new("The dog is wet after his bath.", "El perro está mojado después del baño."),
                new("He needs to get dry.", "Necesita secarse."),
                new("A towel dries the dog.", "Con la toalla secamos al perro."),
                Towel,
                WateringCan,
                Pencil,
                Drum
            ),
            Need(
                Grandma,
                new("Grandma cannot see the words in her book.", "La abuela no ve bien las letras de su libro."),
                new("She wears them in front of her eyes.", "Se los pone delante de los ojos."),
                new("Glasses help Grandma read.", "Los lentes ayudan a la abuela a leer."),
                Glasses,
                Mitten,
                Spoon,
                Boot
            ),
            Need(
                Woman,
                new("Mom is serving soup.", "Mamá está sirviendo sopa."),
                new("Everyone needs one to eat soup.", "Todos necesitan una para tomar la sopa."),
                new("You can put spoons on the table.", "Puedes poner las cucharas en la mesa."),
                Spoon,
                Comb,
                Crayon,
                Hammer
            ),
            Need(
                Girl,
                new("Your friend is afraid of the dark.", "Tu amiga le tiene miedo a la oscuridad."),
                new("She needs some light.", "Necesita un poco de luz."),
                new("A flashlight lights up the dark.", "La linterna alumbra en la oscuridad."),
                Flashlight,
                Sunglasses,
                Broom,
                Fork
            ),
            Need(
                Pictures.Teacher,
                new("Your teacher needs to wipe the sticky table.", "Tu maestra tiene que limpiar la mesa."),
                new("It soaks up soapy water.", "Se llena de agua con jabón."),
                new("A sponge wipes the table clean.", "Con la esponja limpiamos la mesa."),
                Sponge,
                Honey,
                Paint,
                Scissors
            ),
            Need(
                Woman,
                new("Mom cannot find the way to the zoo.", "Mamá no sabe cómo llegar al zoológico."),
                new("It shows the way to go.", "Nos muestra el camino."),
                new("A map shows the way.", "El mapa muestra el camino."),
                Map,
                Pillow,
                Soap,
                Teapot
            ),
        ];

    /// <summary>Snow falls on whoever needs a coat, and they shiver.</summary>
    private static Sprite Freezing(Actor actor)
    {
        // The pivot is put in the middle, as the painting below also works from there.
        var whole = actor.In(Stance.Shivers).WithPivot(0.5f, 0.5f);
        var size = whole.PixelSize;
        // A flake is a fifth of the height, and the canvas grows by one flake on each side. A
        // figure of 200 by 300 gets flakes of 60 and a canvas 320 wide.
        var flake = size.Y / 5;
        return Composed.Painted(
            $"{actor.Name} in the cold",
            size.X + 2 * flake,
            size.Y,
            canvas =>
            {
                whole.Draw(canvas, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y));
                // Each pair is a side and a height as a share of the figure, negative above the
                // middle. At a width of 200 the flakes are centred at 130 and reach from 100 to
                // 160, which just fills the added strip. The cast gives the list a type, which
                // foreach needs.
                foreach (var (side, height) in ((int, float)[])[(-1, -0.36f), (1, -0.3f), (-1, -0.04f), (1, 0.02f)])
                    canvas.DrawFitted(
                        Snowflake,
                        Composed.Around(side * (size.X + flake) / 2, height * size.Y, flake, flake)
                    );
                var s = new Sketch(canvas);
                // At a width of 200 the wavy lines stand at 96 and 120 on each side, so one falls
                // just within the figure's frame and one just outside. The using undoes each shift
                // before the next; otherwise the shifts would add up.
                foreach (var x in (float[])[-0.6f, -0.48f, 0.48f, 0.6f])
                    using (s.At(x * size.X, 0.3f * size.Y))
                        s.Line("M0-30Q12-20 0-10T0 10T0 30", Paints.Cobalt, 5);
            }
        );
    }

    /// <summary>Somebody with an open book, of which we see the back.</summary>
    internal static Sprite Reading(Actor reader) => Holding(reader, BookFromBehind);

    /// <summary>
    /// Serves both the reader with a book and the cook with soup. The name is made from both parts,
    /// and Puzzled adds to it in turn, so different pictures get different names.
    /// </summary>
    private static Sprite Holding(Actor actor, Sprite thing)
    {
        var holder = actor.In(Stance.Holds).WithPivot(0.5f, 0.5f);
        // The thing gets a square box, 0.6 of the figure's width on each side.
        var (size, side) = (holder.PixelSize, holder.PixelSize.X * 0.6f);
        return Composed.Painted(
            $"{actor.Name} with {thing.Name}",
            size.X,
            size.Y,
            canvas =>
            {
                holder.Draw(canvas, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y));
                // Drawn after the figure, so it lies in front. At 200 by 300 the box is 120 wide
                // and centred 51 below the middle, so it reaches from -9 to 111.
                canvas.DrawFitted(thing, Composed.Around(0, size.Y * 0.17f, side, side));
            }
        );
    }

    /// <summary>With a question mark on both sides of the head.</summary>
    private static Sprite Puzzled(Sprite reader)
    {
        var size = reader.PixelSize;
        // A mark is a quarter of the height, and the canvas grows by one mark on each side. For a
        // reader of 200 by 300 that is 75, and a canvas 350 wide.
        var mark = size.Y / 4;
        return Composed.Painted(
            $"{reader.Name}, puzzled",
            size.X + 2 * mark,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(reader, Composed.Around(0, 0, size.X, size.Y));
                // The marks fill the added strips without touching the reader's frame inside.
                // Their centres lie 0.2 of the height above the middle, which is 0.3 from the top.
                foreach (var side in (int[])[-1, 1])
                    canvas.DrawFitted(
                        Lettering.Of("?", Palette.Blue),
                        Composed.Around(side * (size.X + mark) / 2, -0.2f * size.Y, mark, mark)
                    );
            }
        );
    }

    /// <summary>An open book, of which only its reader sees the pages.</summary>
    private static Sprite BookFromBehind =>
        Composed.Drawn(
            "book from behind",
            128,
            128,
            s =>
            {
                // The pages come first and reach about ten units higher than the cover, so a white
                // rim shows above it while the cover hides the rest. The points describe the right
                // half, and Paired adds the left.
                s.Flat(Forms.Polygon(0, -36, 54, -44, 54, 20, 0, 30).Paired, Ink.White);
                s.Bold(Forms.Polygon(0, -26, 60, -36, 60, 38, 0, 48).Paired, Paints.Cherry, 5);
                // The spine runs from -26 to 48, the two points where the halves of the cover
                // meet.
                s.Line("M0-26V48", Paints.Cherry.Dark(0.3f), 5);
            }
        );

    /// <summary>A friend at a table, on which there is only an empty sheet of paper.</summary>
    private static Sprite WithPaper(Outfit friend)
    {
        var bust = ChildPortrait.Bust(friend);
        return Composed.Painted(
            $"{bust.Name} with paper",
            240,
            290,
            canvas =>
            {
                // Moves all that follows up by 24. The table legs reach down to 166, which becomes
                // 142 and fits within the canvas, whose lower edge is at 145.
                canvas.Translate(0, -24);
                // The friend's box ends at 80, but the table begins at 48 and hides the lower
                // part, so the friend seems to sit behind it.
                canvas.DrawFitted(bust, Composed.Around(0, -20, 200, 200));
                var s = new Sketch(canvas);
                // The legs start at 110 and come before the front edge of the table, which reaches
                // down to 116 and covers their upper ends.
                s.Bold(Forms.Box(84, 110, 18, 56, 4).Paired, Paints.Bark, 3);
                // Wider in front than at the back, 232 against 192, so that the table seems to be
                // seen from above. The paper widens in the same way, from 92 to 112.
                s.Bold(Forms.Polygon(-96, 48, 96, 48, 116, 98, -116, 98).Rounded(4), Paints.Timber, 0);
                s.Bold(Forms.Box(-117, 96, 234, 20, 6), Paints.Timber.Dark(0.15f), 3);
                s.Bold(Forms.Polygon(-46, 54, 46, 54, 56, 90, -56, 90), Ink.White, 2);
            }
        );
    }

    /// <summary>Water runs off somebody's coat into a puddle.</summary>
    private static Sprite Dripping(Thing animal) =>
        Composed.Painted(
            $"dripping {animal.Sprite.Name}",
            Thing.Size * 1.2f,
            Thing.Size * 1.1f,
            canvas =>
            {
                var (s, half) = (new Sketch(canvas), Thing.Size / 2);
                // The puddle comes before the animal, so the animal stands in it. It reaches down
                // to 1.08 of half, within the canvas, which ends at 1.1.
                s.Bold(Forms.Oval(0, half * 0.94f, half * 0.95f, half * 0.14f), 0x9ADAF7, 2);
                canvas.DrawFitted(animal, Composed.Around(0, 0, Thing.Size, Thing.Size));
                // Places and sizes are shares of half a thing. The outermost drop reaches 0.95 +
                // 0.15 = 1.1, within the 1.2 that the wider canvas allows. Drops near the middle
                // fall on the animal itself, so they must come after it.
                foreach (
                    var (x, y, size) in ((float, float, float)[])
                        [
                            (-0.95f, -0.5f, 0.3f),
                            (-0.85f, 0.3f, 0.26f),
                            (0.15f, 0.42f, 0.24f),
                            (0.8f, -0.62f, 0.3f),
                            (0.95f, 0.2f, 0.28f),
                            (0.3f, -0.1f, 0.22f),
                        ]
                )
                    canvas.DrawFitted(Drop, Composed.Around(x * half, y * half, size * half, size * half));
            }
        );

    /// <summary>Crumbs lie on the floor round somebody's feet.</summary>
    private static Sprite AmongCrumbs(Actor actor)
    {
        var whole = actor.Portrait;
        var size = whole.PixelSize;
        return Composed.Painted(
            $"{actor.Name} among crumbs",
            size.X + 80,
            size.Y + 30,
            canvas =>
            {
                // The canvas is 30 higher than the figure. Moving the figure up by 15 puts its top
                // at the upper edge and leaves all 30 units below the feet for the floor.
                whole.Draw(canvas, SKRect.Create(-size.X / 2, -size.Y / 2 - 15, size.X, size.Y));
                // The floor starts 3 units below the lower edge of the figure's picture.
                var (s, floor) = (new Sketch(canvas), size.Y / 2 - 12);
                // Each crumb has a place across, as a share of half the figure's width, then a
                // distance below the floor line and a size. The lowest ends less than 13 units
                // below size.Y / 2, and the canvas has 15 there.
                foreach (
                    var (x, y, crumb) in ((float, float, float)[])
                        [
                            (-0.9f, 0, 9),
                            (-0.72f, 16, 6),
                            (-0.5f, 6, 8),
                            (-0.2f, 18, 9),
                            (0.1f, 12, 6),
                            (0.4f, 19, 8),
                            (0.6f, 3, 9),
                            (0.85f, 13, 7),
                        ]
                )
                    s.Bold(Forms.Oval(x * size.X / 2, floor + y, crumb, crumb * 0.7f), 0xD9A05B, 2);
            }
        );
    }

    /// <summary>A friend from head to foot, in tears for one sore knee.</summary>
    private static Sprite WithScrapedKnee(Outfit friend)
    {
        var whole = ChildPortrait.Whole(friend);
        var size = whole.PixelSize;
        return Composed.Painted(
            $"{whole.Name} with a scraped knee",
            size.X,
            size.Y,
            canvas =>
            {
                whole.Draw(canvas, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y));
                var s = new Sketch(canvas);
                // A patch in the friend's own skin colour hides what the picture has here, so the
                // new mouth can be drawn on bare skin. These places are fixed units from the
                // middle, not shares of the size, so they hold only while the portrait keeps its
                // proportions and size.
                s.Flat(Forms.Oval(0, 3, 17, 9), new Ink(friend.Skin));
                // The ends lie at 8 and the arch rises to 2.5, so the corners of the mouth turn
                // down.
                s.Line("M-10 8Q0-3 10 8", Ink.Dusk, 3);
                s.Flat(Forms.Curve("M-30-12Q-22 4-30 4T-30-12Z"), 0x4FB4EE);
                // Moves the middle to the knee until the lambda ends. The face has to be finished
                // before this, as its places count from the middle of the picture.
                using var _ = s.At(Knee.X, Knee.Y);
                // Skin goes under the scrape, and the three strokes on the left start at 24 or
                // more, clear of this disc with its radius of 13.
                s.Bold(Forms.Disc(0, 0, 13), new Ink(friend.Skin), 2);
                s.Flat(Forms.Oval(0, 0, 8, 6), Paints.Cherry);
                s.Line("M-24-14L-36-20M-26 0H-40M-24 14L-36 20", Paints.Cherry, 6);
            }
        );
    }

    /// <summary>
    /// The first test that fits decides the picture, so the order matters: a girl who needs a
    /// crayon has to be found before the test for any girl. Only the right answer counts, so a
    /// crayon among the wrong ones changes nothing. Boy gets the scraped knee whatever the need
    /// says, so another need for him would call for a further test. Coat, Glasses and Spoon are
    /// looked at only if an actor plays the person; if none does, the thing keeps its own picture.
    /// Grandma with Glasses becomes a puzzled reader.
    /// </summary>
    private static Fact Need(Thing who, Line need, Line clue, Line explanation, Thing right, params Thing[] wrong) =>
        new(need + Give, clue, explanation, right, wrong)
        {
            About =
                who == Boy ? who.With(WithScrapedKnee(Playmates.Leo))
                : right == Broom ? who.With(AmongCrumbs(Actor.Man))
                : right == Crayon && who == Girl ? who.With(WithPaper(Playmates.Mia))
                : who == Girl ? who.With(ChildPortrait.Whole(Playmates.Mia))
                : right == Towel ? who.With(Dripping(who))
                : Actor.Playing(who) is { } actor
                    ? who.With(
                        right == Coat ? Freezing(actor)
                        : right == Glasses ? Puzzled(Reading(actor))
                        : right == Spoon ? Holding(actor, Soup)
                        : actor.Portrait
                    )
                : who,
        };
}
