namespace Tembra.Games.Lessons.Drawing;

/// <summary>The child draws one motif after another, in the order given.</summary>
public abstract class MotifLesson(Strand strand, int level, IReadOnlyList<Motif> motifs) : DrawingLesson(strand, level)
{
    protected virtual Line Ask(Line name) => new($"Draw {name.English}.", $"Dibuja {name.Spanish}.");

    protected override Round MakeRound(Dealer dealer)
    {
        var motif = motifs[dealer.Index % motifs.Count];
        return Task(motif.Figure, Ask(motif.Name), motif.Fact, motif.Model?.Sprite);
    }
}

/// <summary>
/// The child draws forms. What a form is like is told beforehand, since it may not be true of the drawing.
/// </summary>
public abstract class FormLesson(Strand strand, int level, IReadOnlyList<Motif> forms)
    : MotifLesson(strand, level, forms)
{
    private static readonly Line[] Regards =
    [
        new("Look what you drew!", "¡Mira lo que dibujaste!"),
        HandIsLearning,
        new("I like to watch you draw!", "¡Me gusta verte dibujar!"),
    ];

    protected sealed override Round MakeRound(Dealer dealer)
    {
        var round = base.MakeRound(dealer);
        return round with
        {
            Question = round.Explanation + round.Question,
            Explanation = Regards[dealer.Index % Regards.Length],
        };
    }
}

public sealed class DrawShapes(int level) : FormLesson(Strand.Geometry, level, Motifs.Shapes)
{
    public override int Months => ByLevel(46, 50, 54, 58);
    public override IReadOnlyList<Lesson> After => [new DrawLines(level: 1), new FlatShapes(level: 1)];
    public override Line Title => new("Drawing shapes", "Dibujar figuras");

    public override Line Invitation => new("Let's draw some shapes!", "¡Vamos a dibujar figuras!");
}

/// <summary>The strokes that letters are made of.</summary>
public sealed class DrawLines(int level) : FormLesson(Strand.Writing, level, Motifs.Lines)
{
    public override int Months => ByLevel(37, 41, 45, 49);
    public override Line Title => new("Lines and curves", "Líneas y curvas");

    public override Line Invitation => new("Let's draw all kinds of lines!", "¡Vamos a dibujar toda clase de líneas!");
}

public sealed class DrawPictures(int level, params IReadOnlyList<Motif> motifs)
    : MotifLesson(Strand.Writing, level, motifs)
{
    public override int Months => ByLevel(41, 49, 53, 57);
    public override IReadOnlyList<Lesson> After => [new DrawLines(level: 1)];
    public override Line Title => new("Drawing pictures", "Hacer dibujos");

    public override Line Invitation => new("Let's draw!", "¡Vamos a dibujar!");
}

/// <summary>The child colours a motif whose outline is on the page.</summary>
public sealed class ColorThePicture(int level, Motif motif) : MotifLesson(Strand.Writing, level, [motif])
{
    public override int Months => ByLevel(38, 42, 46, 50);
    public override Line Title => new("Coloring", "Colorear");

    public override Line Invitation => new("Let's color!", "¡Vamos a colorear!");

    protected override Line Ask(Line name) =>
        new(
            $"Here is {name.English}. Give it any colors you like.",
            $"Aquí hay {name.Spanish}. Usa los colores que quieras."
        );

    /// <summary>What a butterfly is like may not be true of one in any colours.</summary>
    protected override Round MakeRound(Dealer dealer) => base.MakeRound(dealer) with { Explanation = HandIsLearning };
}

/// <summary>The child draws the sky twice, side by side: by day, and by night.</summary>
public sealed class DrawDayAndNight(int level) : MotifLesson(Strand.Writing, level, [Motifs.Sun, Motifs.Moon])
{
    public override int Months => ByLevel(48, 52, 56, 60);
    public override IReadOnlyList<Lesson> After => [new DrawPictures(level: 1)];
    public override Line Title => new("Drawing day and night", "Dibujar el día y la noche");

    public override Line Invitation => new("Let's draw day and night!", "¡Vamos a dibujar el día y la noche!");

    protected override Line Ask(Line name) =>
        (
            name == Motifs.Sun.Name
                ? new Line("This side is for the day.", "Este lado es para el día.")
                : new Line("This side is for the night.", "Este lado es para la noche.")
        ) + base.Ask(name);
}

/// <summary>The child listens to a story, and draws the answer to a question about it.</summary>
public sealed class DrawFromAStory(int level, Line question, Motif answer)
    : MotifLesson(Strand.Writing, level, [answer])
{
    public override int Months => ByLevel(51, 55, 59, 63);
    public override IReadOnlyList<Lesson> After => [new DrawPictures(level: 2), new StoryQuestions(level: 2)];
    public override Line Title => new("Drawing from a story", "Dibujar un cuento");

    public override Line Invitation => new("Let's draw a picture of this story!", "¡Vamos a dibujar este cuento!");

    protected override Line Ask(Line name) => question + new Line("Draw it.", "Dibújalo.");
}
