/*
 * Stages six stories in which the child drags zebras to a goal and then tells how many there are.
 * Build makes the zebras and both goals, then the sections, and then the manager, which receives
 * the counts and the sections' starts in the order of the rounds. Before each question, one signal
 * chooses the goal and the next sets out the herd. Dragging opens with the question, the prompts
 * name what is left to do, and the asking section follows.
 */
using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Assessment.Game1013;

/// <summary>
/// On the savanna, the child leads zebras into the pond or the barn, and tells how many there are then.
/// </summary>
public sealed class Game1013Scene() : CheckUpScene(1013, Setting.Savanna, new ZebraStories())
{
    /// <summary>
    /// How many stand on the bank when a pond round begins, however many of them are to move.
    /// </summary>
    private const int Herd = 4;

    public override Sprite Icon => Pictures.Zebra;

    protected override int RoundCount => Game_EE013_OverrideZebraManager.Opportunities;

    protected override Line Story =>
        new(
            "Some zebras want to swim, and some want to go home!",
            "¡Unas cebras quieren bañarse y otras quieren ir a casa!"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var paddock = new Paddock(stage);
        var barn = paddock.Barn();
        var bank = paddock.Standing(ZebraStories.Most, () => new Game_EE013_ZebraDragDrop());
        var pond = paddock.Wading(ZebraStories.Most);
        // The splash's own object stays active beneath its zebra, so switching the zebra off and
        // on is enough to start it again.
        foreach (var zebra in pond)
            Fx.Splash.CreateHidden(zebra).Owner.Active = true;
        // Invisible until the manager's ShrinkAndFade gives it an alpha, at each drop into the
        // barn.
        var atTheDoor = stage.Prop(Paddock.StandingZebra, barn.Position + new Vector2(0, 0.8f)).Picture();
        atTheDoor.Alpha = 0;
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Size = new(2, 1.7f),
                Layout = Layout.Row(y: 2.9f, width: 6.8f, x: -2.1f),
                Motion = Motions.Bob,
            }
        );
        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var prompts = stage.Each(round => round.Section("drag prompt"));
        // A pond round that begins with 2 and moves 1 starts with 2 in the water and 4 on the
        // bank. A barn round that begins with 5 and moves 2 starts with none in the water and 5 on
        // the bank.
        var game = stage.Controller(
            new Game_EE013_OverrideZebraManager
            {
                zebraStanding = bank,
                zebraInWater = pond,
                startingZebraCount = stage.Each(round => IsPond(round) ? AtFirst(round) : 0),
                startingZebraStanding = stage.Each(round => IsPond(round) ? Herd : AtFirst(round)),
                zebraCount = stage.Each(Moving),
                beforeDragPropmtTimings = [.. prompts.Select(prompt => prompt.Start)],
                afterDragContinueTimings = [.. asking.Select(section => section.Start)],
                shrinkingZebra = atTheDoor,
            }
        );
        // The herd of the opening is set out here, before a goal has been chosen.
        stage.Intro.Before.Signal(game.ZebraSetupForOpportunity);
        StayOutside(stage);
        foreach (var round in stage.Rounds)
        {
            var goal = IsPond(round) ? paddock.Pond : barn;
            round
                .Question.Before.Signal(() => game.IsPondOpportunity(IsPond(round)), "choose the goal")
                .Signal(game.ZebraSetupForOpportunity)
                .Wait(0.6);
            round.Question.Opens(stage, game.AllowZebraDrag).Speech.Say(Situation(round) + Errand(round));
            prompts[round.Index].Opens(stage, game.AllowZebraDrag).Speech.Say(Errand(round));
            // One section for each possible remainder. If 3 are to move and 1 has been dragged, 2
            // are left and the prompt jumps to "2 more". With none dragged, no remainder matches,
            // and the whole errand is said again.
            for (var left = 1; left < Moving(round); left++)
            {
                // The loop variable is shared by all passes, so the condition below needs a copy
                // of its own. Without it, each prompt would compare with the final value of left.
                var (rest, prompt) = (left, round.Section("prompt for the rest"));
                prompt.Opens(stage, game.AllowZebraDrag).Speech.Say(LeadMore(round, rest));
                prompts[round.Index].Before.GoTo(prompt, when: () => Moving(round) - game.zebraDragged == rest);
            }
            asking[round.Index].Before.Wait(0.5);
            // A right answer and a skip both lead on to the next round, so both must clear the
            // drops and the goal.
            round.Correct.After.Signal(game.ResetZebraCount);
            round.Skip.After.Signal(game.ResetZebraCount);
            stage.ComesFirst(
                round,
                bank.Take(Moving(round)).Select(zebra => Move.Drag(zebra, goal)),
                () => game.canDragZebra
            );
        }
    }

    /// <summary>For the farewell, those whom the child has counted last are still outside.</summary>
    private static void StayOutside(Stage stage)
    {
        var last = stage.Rounds[^1];
        // The first places are the ones emptied. With 5 at first and 2 led away, places 2, 3 and 4
        // are filled.
        foreach (var place in Paddock.Bank.Take(AtFirst(last)).Skip(Moving(last)))
        {
            var zebra = stage.Prop(Paddock.StandingZebra, place, parent: stage.Backdrop).Hidden();
            zebra.Picture().FlipX = true;
            stage.Ending.Before.Show(zebra);
        }
    }

    private static bool IsPond(StagedRound round) => ZebraStories.IsAdding(round.Index);

    private static int AtFirst(StagedRound round) => round.Lesson.Quantities[0].Count;

    private static int Moving(StagedRound round) => round.Lesson.Quantities[1].Count;

    private static Line Situation(StagedRound round)
    {
        var zebras = Counted(AtFirst(round), Pictures.Zebra);
        var (english, spanish) = IsPond(round) ? ("in the pond", "en el estanque") : ("outside", "afuera");
        return Says($"{zebras.English} {Is(AtFirst(round))} {english}.", $"Hay {zebras.Spanish} {spanish}.");
    }

    /// <summary>
    /// A pond round has zebras in the water already, so its first errand can say "more" just as the
    /// later prompts do. The barn starts empty and needs wording without it.
    /// </summary>
    private static Line Errand(StagedRound round)
    {
        var zebras = Counted(Moving(round), Pictures.Zebra);
        return IsPond(round)
            ? LeadMore(round, Moving(round))
            : new($"Drag {zebras.English} into the barn.", $"Arrastra {zebras.Spanish} al establo.");
    }

    private static Line LeadMore(StagedRound round, int count)
    {
        if (IsPond(round))
            return Paddock.LeadMore(count);
        // The noun follows the count, so that one zebra is not spoken of in the plural.
        var zebras = Pictures.Zebra.English.For(count);
        return new(
            $"Drag {English(count)} more {zebras} into the barn.",
            $"Arrastra {Counted(count, Pictures.Zebra).Spanish} más al establo."
        );
    }
}
