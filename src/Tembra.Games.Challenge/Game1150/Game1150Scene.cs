/*
 * Builds a subtraction game in which zebras are dragged into a barn before the question is
 * answered. Build makes one herd and one set of stalls for all rounds, gives both the same drag
 * component, and hands them to the controller with arrays that hold an entry per round. The rest
 * is wiring: script signals call the controller to line up the herd, open dragging, reset after a
 * wrong answer, show the right number and move on to the next round.
 */
using Tembra.Games.Sets.Barns;
using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Challenge.Game1150;

/// <summary>
/// In the meadow, the child leads zebras to their hay, as many as asked, and tells how many stay outside.
/// </summary>
public sealed class Game1150Scene() : ChallengeScene(1150, Setting.Meadow, new TakingAway(level: 2, Pictures.Zebra))
{
    public override Sprite Icon => Pictures.Barn;
    protected override Line Story =>
        new("There is fresh hay in the barn for the zebras!", "¡Hay heno fresco en el establo para las cebras!");

    protected override bool Suits(Round round, int challenge) => OpenBarn.Grows(round, challenge + 1);

    protected override Round Adapted(Round round, int challenge)
    {
        var going = Wording.Counted(round.Quantities[1].Count, Pictures.Zebra);
        // The verb follows the number: 1 gives "goes" and "entra", 3 gives "go" and "entran".
        var isOne = round.Quantities[1].Count == 1;
        var told = Wording.Says(
            $"{going.English} {(isOne ? "goes" : "go")} into the barn.",
            $"{going.Spanish} {(isOne ? "entra" : "entran")} al establo."
        );
        return OpenBarn.Retold(round) with { Question = told + OpenBarn.HowManyLeft };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Rules.isPromptAfterWrongAnswer = true;
        var barn = new OpenBarn(stage);
        // They start hidden, and ZebraSetupForOpportunity shows as many as the running round
        // begins with.
        SceneObject[] herd =
        [
            .. Paddock.Bank.Select(place =>
                stage.Prop(Paddock.StandingZebra, OnTheGrass(place), size: 1.3f, order: 4).Touchable().Hidden()
            ),
        ];
        var stalls = barn.Stalls();
        foreach (var (zebra, stall) in herd.Zip(stalls))
        {
            zebra.Animated(Motions.Breathe).Add(new STDGame_150_ZebraDragDrop());
            zebra.Picture().FlipX = true;
            // A stall zebra takes the standing picture when it is picked up. The herd's own zebras
            // have no such sprite set and keep the picture they have.
            stall
                .Touchable()
                .Add(new STDGame_150_ZebraDragDrop { isInBarn = true, standingZebraSprite = Paddock.StandingZebra });
        }
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Size = new(1.8f, 2.3f),
                Layout = Layout.Row(y: 2.85f, width: 8.8f, x: 0.4f),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(stage.Found().Select(answer => answer.Resting(Posture.Floats)), level: 1.8f, step: 2);

        // The controller jumps to these start times by round index: to the asking section once the
        // zebras are in, and to the drag prompt when the task is repeated while dragging is open.
        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var prompts = stage.Each(round => round.Section("drag prompt"));
        var game = stage.Controller(
            new STDGame_150_OverrideChallengeController
            {
                zebraCount = stage.Each(OpenBarn.GoingIn),
                startingZebraStanding = stage.Each(OpenBarn.Zebras),
                beforeDragPropmtTimings = [.. prompts.Select(section => section.Start)],
                afterDragContinueTimings = [.. asking.Select(section => section.Start)],
                zebraInBarn = stalls,
                zebraStanding = herd,
                tutorialHand = DemoHand.Repeating(Move.Drag(herd[0], barn.Zone)),
            }
        );

        // The controller looks up its current round when the signal fires, so the first herd
        // already stands there during the intro.
        stage.Intro.Before.Signal(game.ZebraSetupForOpportunity);
        foreach (var round in stage.Rounds)
        {
            round.Question.Before.Signal(game.ZebraSetupForOpportunity);
            round
                .Question.Opens(stage, game.AllowZebraDrag)
                .Speech.Say(Wording.ThereAre(OpenBarn.Zebras(round), Pictures.Zebra) + OpenBarn.LeadIn(round));
            prompts[round.Index].Opens(stage, game.AllowZebraDrag).Speech.Say(OpenBarn.Wanted(round));
            // The wait of 0.3 seconds outlasts the 0.25 second fade in ResetZebraLineUp.
            foreach (var option in round.Options.Where(option => !option.IsRight))
                option.Feedback.After.Signal(game.ResetZebraLineUp).Wait(0.3);
            round.Solved.Before.Signal(game.CorrectSetup).Sound(Sounds.Munch);
            // This raises the controller's round index. After the last round there is no further
            // entry in its arrays, so the index must stay.
            if (round != stage.Rounds[^1])
                round.Solved.After.Signal(game.AfterOpportunityFinish).Wait(0.3);

            // A wrong answer empties the barn, so the zebras have to be led in again.
            round.Turns[0] = round.Turns[0] with { WrongStartsOver = true };
            // If three are asked for, the first three of the herd are dragged, each while
            // canDragZebra holds.
            stage.ComesFirst(
                round,
                herd.Take(OpenBarn.GoingIn(round)).Select(zebra => Move.Drag(zebra, barn.Zone)),
                () => game.canDragZebra
            );
        }
    }

    /// <summary>The meadow's horizon lies lower than the savanna's.</summary>
    private static Vector2 OnTheGrass(Vector2 place) => place with { Y = 0.72f * place.Y - 0.97f };
}
