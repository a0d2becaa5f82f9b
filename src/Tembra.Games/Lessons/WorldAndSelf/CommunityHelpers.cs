/*
 * Asks who does a certain job while showing a thing that belongs to it, such as a fire truck.
 * MakeRound narrows the table of jobs with Share, lets the dealer pick one, and draws the wrong
 * people from the other jobs in that list. The Job record builds the choice for its worker, so
 * right and wrong answers are made the same way.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds whose job something is.</summary>
public sealed class CommunityHelpers(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// Work has to fit two sentences, after "Who" and after the worker's name, so it starts with a
    /// verb in the third person and has no period: "puts out fires" gives "Who puts out fires?" The
    /// clue tells what to look for in the worker's picture, so it must change along with the
    /// picture.
    /// </summary>
    private static readonly Job[] Jobs =
    [
        new(
            Firefighter,
            FireTruck,
            new("puts out fires", "apaga los incendios"),
            new("Look for a red helmet.", "Busca un casco rojo.")
        ),
        new(
            Doctor,
            Stethoscope,
            new("helps sick people get well", "cura a las personas enfermas"),
            new("Look for a white coat.", "Busca una bata blanca.")
        ),
        new(
            Pictures.Teacher,
            Books,
            new("teaches children at school", "enseña a los niños en la escuela"),
            new("Look for someone with a book.", "Busca a alguien con un libro.")
        ),
        new(
            Farmer,
            Tractor,
            new("grows our food on a farm", "siembra verduras en la granja"),
            new("Look for a straw hat.", "Busca un sombrero de paja.")
        ),
        new(
            Cook,
            Pot,
            new("makes meals in a restaurant", "prepara la comida en un restaurante"),
            new("Look for a tall white hat.", "Busca un gorro blanco y alto.")
        ),
        new(
            PoliceOfficer,
            PoliceCar,
            new("drives a police car", "maneja una patrulla"),
            new("Look for a blue uniform.", "Busca un uniforme azul.")
        ),
        new(
            Builder,
            Brick,
            new("builds houses", "construye casas"),
            new("Look for a yellow hard hat.", "Busca un casco amarillo.")
        ),
        new(Artist, Paint, new("paints pictures", "pinta cuadros"), new("Look for a paintbrush.", "Busca un pincel.")),
        new(
            Pilot,
            Airplane,
            new("flies an airplane", "maneja un avión"),
            new("Look for a black cap with gold wings.", "Busca una gorra negra con alas doradas.")
        ),
        new(
            Astronaut,
            Rocket,
            new("travels to space", "viaja al espacio"),
            new("Look for a space suit.", "Busca un traje espacial.")
        ),
        new(
            Mechanic,
            Car,
            new("fixes cars", "arregla los carros"),
            new("Look for a wrench.", "Busca una llave de tuercas.")
        ),
        new(
            Singer,
            Microphone,
            new("sings songs on a stage", "canta en un escenario"),
            new("Look for a microphone.", "Busca un micrófono.")
        ),
    ];

    public override int Months => ByLevel(45, 48, 52, 56);
    public override Line Title => new("People and their jobs", "Los oficios");
    public override Line Invitation =>
        new("Let's meet the people in our town!", "¡Vamos a conocer a la gente de nuestra ciudad!");

    protected override Round MakeRound(Dealer dealer)
    {
        var known = Share(Jobs);
        // The job is taken from the narrowed list, which is also where the wrong answers are drawn
        // from below.
        var job = dealer.Rising(known);
        // The question is used again as the reminder, and the clue is kept for the hint.
        var question = Says($"Who {job.Work.English}?", $"¿Quién {job.Work.Spanish}?");
        return new()
        {
            Question = question,
            Hint = job.Clue,
            Explanation = job.Choice.Naming,
            Reminder = question,
            Shown = [job.Sign],
            Right = [job.Choice],
            Wrong = [.. dealer.Some(known.Except([job])).Select(other => other.Choice)],
        };
    }

    /// <summary>
    /// Except in MakeRound relies on the value equality of records to leave out the job that was
    /// asked. Two equal rows would both drop out.
    /// </summary>
    private sealed record Job(Thing Worker, Thing Sign, Line Work, Line Clue)
    {
        /// <summary>
        /// Makes a new Choice at each read. It is computed and not stored, so it plays no part in
        /// comparing jobs. Its sentence serves as the explanation when the worker is the right
        /// answer.
        /// </summary>
        public Choice Choice =>
            new(Worker, Worker, Says($"{Worker.English.The} {Work.English}.", $"{Worker.Spanish.The} {Work.Spanish}."));
    }
}
