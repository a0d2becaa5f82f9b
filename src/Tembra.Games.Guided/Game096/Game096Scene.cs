/*
 * Wires a round of adding to a pond: some zebras wade already, others are dragged in from the
 * bank, in two rounds the whole pond is counted by tapping, and then the question is asked. Build
 * lays out bank and pond, creates timeline sections for the drag prompt, the count prompt and the
 * question, and hands their start times to the manager as arrays by round. The manager jumps
 * between those sections, while the sections signal back to it to set up, to open dragging or
 * counting, and to reset.
 */
using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game096;

/// <summary>On the savanna, the child leads more zebras into the pond and tells how many are in it then.</summary>
public sealed class Game096Scene() : GuidedScene(96, Setting.Savanna, new Adding(level: 2, Pictures.Zebra))
{
    private const int Herd = 4;
    /// <summary>
    /// Bounds the pond's places as well as the spoken numbers and badges, so wading and joining
    /// zebras together must not exceed it in any round.
    /// </summary>
    private const int MostInPond = 7;

    private static readonly Line HowManyNow = new(
        "How many zebras are in the pond now?",
        "¿Cuántas cebras hay ahora en el estanque?"
    );
    private static readonly Line CountThem = new(
        "Tap the zebras in the pond to count them.",
        "Toca las cebras del estanque para contarlas."
    );

    public override Sprite Icon => Pictures.Zebra;

    protected override Line Story =>
        new("It is a hot day, and the zebras want to swim!", "¡Hace calor y las cebras quieren bañarse!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Hint = new("Count all the zebras in the pond.", "Cuenta todas las cebras del estanque."),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var paddock = new Paddock(stage);
        var bank = paddock.Standing(Herd, () => new Game_GP096_DragDropZebra());
        var pond = paddock.Wading(MostInPond);
        // These are places 5 and 6. ZebraSetupForOpportunity fills the pond from place 0, so it
        // shows them at the start of a round only if six or more zebras wade already.
        foreach (var farthest in pond[^2..])
            farthest.Position -= Vector2.UnitY * 0.3f;
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Layout = Layout.Row(y: 2.5f),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: 1.8f, step: 2, size: 1.9f);

        // The sections must exist before the controller, which takes their start times.
        var asking = stage.Each(round => stage.AskAfterActivity(round, HowManyNow));
        var dragPrompts = stage.Each(round => round.Section("drag prompt"));
        // A round without counting gets its question section here, so that the time for going on
        // after the drag leads straight to the question. Round index 0 thus continues at
        // asking[0], index 1 at its own count prompt.
        var countPrompts = stage.Each(round => Counts(round) ? round.Section("count prompt") : asking[round.Index]);
        var game = stage.Controller(
            new Game_GP096_OverRideZebraManager
            {
                zebraStanding = bank,
                zebraInWater = pond,
                // In the end all of them are in the water.
                startingZebraStanding = stage.Each(round => round == stage.Rounds[^1] ? Joining(round) : Herd),
                startingZebraCount = stage.Each(Wading),
                zebraCount = stage.Each(Joining),
                countableZebra = stage.Each(round => Wading(round) + Joining(round)),
                beforeDragPropmtTimings = stage.Each(round => dragPrompts[round.Index].Start),
                afterDragContinueTimings = stage.Each(round => countPrompts[round.Index].Start),
                beforeCountPropmtTimings = stage.Each(round => countPrompts[round.Index].Start),
                afterCountContinueTimings = stage.Each(round => asking[round.Index].Start),
                characterAudio = stage.Rig.Voice,
                numberAudioClips = stage.SpokenNumbers(MostInPond),
                numberSprites = Badges.UpTo(MostInPond),
                waterParticle = Fx.Splash.CreateHidden().Owner,
            }
        );
        foreach (var zebra in pond)
        {
            stage.AddBadge(zebra, new Vector2(0.5f, 0.35f));
            // The tap is tied to canCountZebras, so touching a swimmer while others are still
            // being led in counts nothing.
            zebra.Add(new Tappable { Tapped = () => game.SelectZebra(zebra), When = () => game.canCountZebras });
        }

        stage.Intro.Before.Signal(game.ZebraSetupForOpportunity);
        stage.Every(round => round.Question.Before).Signal(game.ZebraSetupForOpportunity).Wait(0.4);
        // The last round gets no reset, which would fade out the zebras on the bank and clear the
        // counts.
        foreach (var round in stage.Rounds.SkipLast(1))
            round.Solved.After.Signal(game.ResetZebraCount);
        stage.Rounds[0].Question.After.Demonstrate(Move.Drag(bank[0], paddock.Pond));
        foreach (var round in stage.Rounds)
        {
            round
                .Question.Opens(stage, game.AllowZebraDrag)
                .Speech.Say(InThePond(round) + Paddock.LeadMore(Joining(round)));
            dragPrompts[round.Index].Opens(stage, game.AllowZebraDrag).Speech.Say(Paddock.LeadMore(Joining(round)));
            // Makes one shorter prompt for each number that can be left after a partial drag. With
            // 3 joining there are sections for 1 and 2 more; before the full prompt plays, 3 - 1
            // dragged == 2 sends the timeline to the one for 2. With 1 joining none is needed.
            for (var left = 1; left < Joining(round); left++)
            {
                // The loop variable is shared by the lambdas of all passes, so each needs its own
                // copy; otherwise every condition would compare with the final value of left.
                var (rest, fewer) = (left, round.Section("drag prompt for the rest"));
                fewer.Opens(stage, game.AllowZebraDrag).Speech.Say(Paddock.LeadMore(rest));
                dragPrompts[round.Index]
                    .Before.GoTo(fewer, when: () => game.zebraCount[round.Index] - game.zebraDragged == rest);
            }
            var drags = bank.Take(Joining(round)).Select(zebra => Move.Drag(zebra, paddock.Pond));
            stage.ComesFirst(round, drags, () => game.canDragZebra);
            if (!Counts(round))
                continue;
            countPrompts[round.Index].Opens(stage, game.AllowZebraCount).Speech.Say(CountThem);
            // Takes as many places from the front of the pond as there are zebras to count, wading
            // and joined together.
            stage.ComesFirst(
                round,
                pond.Take(game.countableZebra[round.Index]).Select(Move.Tap),
                () => game.canCountZebras
            );
        }
    }

    private static bool Counts(StagedRound round) => Game_GP096_OverRideZebraManager.HasCountPhase(round.Index);

    /// <summary>
    /// Quantities[0] wades from the start and Quantities[1] is led in; with 2 and 3 the child drags
    /// 3 and the pond then holds 5.
    /// </summary>
    private static int Wading(StagedRound round) => round.Lesson.Quantities[0].Count;

    private static int Joining(StagedRound round) => round.Lesson.Quantities[1].Count;

    private static Line InThePond(StagedRound round)
    {
        // English needs a verb that agrees with the number, while the Spanish "Hay" stays the same
        // for one or many.
        var zebras = Counted(Wading(round), Pictures.Zebra);
        return Says($"{zebras.English} {Is(Wading(round))} in the pond.", $"Hay {zebras.Spanish} en el estanque.");
    }
}
