/*
 * Lays out the barn, the herd and the answer cards, and writes each round's narration around the
 * activity that BarnZebra_Controller runs. In a round, the question section tells of the herd and
 * in early rounds counts it; its end opens the dragging, the end of the touch section opens the
 * counting, and the section from AskAfterActivity follows. The start times of these sections go to
 * the controller, which jumps between them. A zebra's index in herd serves as its id throughout.
 */
using Tembra.Games.Sets.Barns;
using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Challenge.Game150;

/// <summary>
/// On the savanna, the child leads some zebras into the barn, counts the others, and tells how many they are.
/// </summary>
public sealed class Game150Scene() : ChallengeScene(150, Setting.Savanna, new TakingAway(level: 2, Pictures.Zebra))
{
    private static readonly Line TouchThem = new(
        "Tap the zebras outside to count them.",
        "Toca las cebras que están afuera para contarlas."
    );

    public override Sprite Icon => Pictures.Zebra;
    protected override Line Story =>
        new("Some of the zebras want a nap in the shade!", "¡Algunas cebras quieren dormir a la sombra!");
    protected override int RoundCount => 6;

    protected override bool Suits(Round round, int challenge) => OpenBarn.Grows(round, challenge);

    protected override Round Adapted(Round round, int challenge) => OpenBarn.Retold(round);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Rules.isFirstOppTutorial = true;
        stage.Controller(new Game150_ChallengeController());
        var barn = new OpenBarn(stage);
        SceneObject[] herd = [.. Paddock.Bank.Select(place => Grazing(stage, place))];
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Size = new(2.5f, 2),
                Layout = Layout.Row(y: 2.85f, width: 8.4f, x: 0.3f),
                RightAt = round => round == 1 ? 0 : null,
                FreshEachRound = true,
            }
        );
        // RightAt puts round 1's right card first, which is where ResetCard of
        // Game150_ChallengeController looks for this pulse.
        stage.Rounds[0].Right.Object.Add(new ObjPulse { invOmega = 1, amplitude = 0.05f });
        stage.Reunites(stage.Found().Select(answer => answer.Resting(Posture.Floats)), level: 2.1f, step: 1.9f);

        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var (dragPrompts, touchPrompts) = (
            stage.Each(round => round.Section("drag prompt")),
            stage.Each(round => round.Section("touch question"))
        );
        // Has to sit on the same object as the challenge controller, since each requires the other
        // from its Owner. The [1..] drops the entry for zero, so index 0 means one.
        var zebras = stage.Rig.Root.Add(
            new BarnZebra_Controller
            {
                targetBarn = barn.Zone,
                tutObject = DemoHand.Repeating(Move.Drag(herd[0].Figure(), barn.Zone)),
                zebraSnapBarnSfx = Sounds.Snap,
                grassZebras = herd,
                grassZebrasLeftRight = [.. InReadingOrder(herd)],
                barnZebras = barn.Stalls(),
                numberSprite = Badges.UpTo(OpenBarn.Herd)[1..],
                numberClip = stage.SpokenNumbers(OpenBarn.Herd)[1..],
                totalOppZebraCount = stage.Each(OpenBarn.Zebras),
                dragZebraCount = stage.Each(OpenBarn.GoingIn),
                oi_DragPromptTime = [.. dragPrompts.Select(section => section.Start)],
                oi_TouchPromptTime = [.. touchPrompts.Select(section => section.Start)],
                opp_StartTime = [.. asking.Select(section => section.Start)],
            }
        );

        stage.Ending.Before.Signal(zebras.VanishZebraNumbers);
        foreach (var round in stage.Rounds)
        {
            var (all, going, isCounted) = (
                OpenBarn.Zebras(round),
                OpenBarn.GoingIn(round),
                round.Number <= BarnZebra_Controller.CountedRounds
            );
            // Each signal comes before its number is spoken, so that the badge appears with the
            // word. Later rounds skip the loop.
            for (var number = 1; isCounted && number <= all; number++)
                round.Question.Speech.Signal(zebras.UpdateNumberSpriteOfZebra).Say(Patter.Count(number));
            // Clearing the badges also resets the counters, so the child's own count starts at
            // one.
            round
                .Question.Speech.Say(Wording.ThereAre(all, Pictures.Zebra))
                .Signal(zebras.VanishZebraNumbers)
                .Say(OpenBarn.LeadIn(round));
            dragPrompts[round.Index].Speech.Say(OpenBarn.Wanted(round));
            // The drag prompt ends as the question does, so a repeat of it leads back to waiting
            // for the child.
            round.Question.End = dragPrompts[round.Index].End = zebras.OI_DragQuestionEnd;
            touchPrompts[round.Index].Speech.Wait(0.1).Say(isCounted ? TouchThem : Line.Empty);
            // In rounds that are not counted, this goes straight on to the question.
            touchPrompts[round.Index].End = zebras.OI_TapQuestionEnd;
            // Goes over the whole herd of the round, but ShowZebraNumbers passes by the places
            // emptied by dragging. With 5 zebras and 2 led in, the badges run from 1 to 3.
            foreach (var index in InReadingOrder(herd[..all]).Select(zebra => Array.IndexOf(herd, zebra)))
                round.Correct.Before.Signal(() => zebras.ShowZebraNumbers(index), "number a zebra");

            // The first zebras are for dragging and the rest for tapping: with 5 in all and 2
            // going in, indices 0 and 1, then 2 to 4.
            SceneObject[] shown = [.. herd.Take(all).Select(Parts.Figure)];
            stage.ComesFirst(
                round,
                shown.Take(going).Select(zebra => Move.Drag(zebra, barn.Zone)),
                () => zebras.IsWaiting && zebras.isZebraMovable
            );
            if (isCounted)
                stage.ComesFirst(
                    round,
                    shown.Skip(going).Select(Move.Tap),
                    () => zebras.IsWaiting && zebras.IsTouchStep
                );
        }
    }

    /// <summary>
    /// The place stays put and marks home, while the figure under it is dragged and flies back
    /// there after a missed drop. It starts hidden, until InitZebras shows as many as the round
    /// needs.
    /// </summary>
    private static SceneObject Grazing(Stage stage, Vector2 at)
    {
        var place = new SceneObject("Grass zebra", stage.Play) { Position = at }.Hidden();
        var zebra = stage
            .Prop(Paddock.StandingZebra, at, parent: place, order: 4)
            .AsFigure()
            .Touchable()
            .Unseen()
            .Animated(Motions.Breathe);
        zebra.Picture().FlipX = true;
        zebra.Add(new SortingGroup { Order = 4 });
        zebra.Add(new TransformAnimation { speed = 12 });
        zebra.Add(new GrassZebra_Interaction());
        stage.AddBadge(place, new Vector2(-0.4f, 0.4f));
        return place;
    }

    /// <summary>So that a finger can follow the numbers.</summary>
    private static IEnumerable<SceneObject> InReadingOrder(IEnumerable<SceneObject> zebras) =>
        zebras.OrderByDescending(zebra => zebra.Position.Y).ThenBy(zebra => zebra.Position.X);
}
