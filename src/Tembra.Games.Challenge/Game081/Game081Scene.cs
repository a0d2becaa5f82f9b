using Tembra.Art.Sketching;
using Tembra.Games.Sets.SignalFlags;

namespace Tembra.Games.Challenge.Game081;

/// <summary>
/// In the harbour, the child hangs up all the next flags of a pattern, and the blue button signals to a ship.
/// </summary>
public sealed class Game081Scene()
    : ChallengeScene(81, Setting.Harbour.Without("lighthouse"), new KeepThePatternGoing(level: 2))
{
    private const float Step = 1.45f;
    private const float Side = 1.35f;
    private const float RopeHeight = 2.85f;
    private static readonly Line PressBlue = new(
        "Press the blue button to check your pattern.",
        "Toca el botón azul para revisar tu patrón."
    );

    private static Sprite BlueButton =>
        Controls.Button("blue button", Palette.Blue, s => s.Line("M-22 2L-6 18L24-16", Ink.White, 12));

    public override Sprite Icon => Pictures.Ship;

    protected override Line Story => new("Our flags will call the ship home!", "¡Nuestras banderas llamarán al barco!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag each flag to its place.", "Arrastra cada bandera a su lugar.");
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, RopeHeight), order: -8);

        var button = stage
            .Prop(BlueButton, new Vector2(4.4f, -2.6f), size: 1.7f)
            .AsOption(new Game081_InteractionManager())
            .Animated(Motions.Breathe)
            .Hidden();
        var mistakes = stage.Each(round => round.Correction(round.Lesson.Wrong[0].Naming));
        var game = stage.Controller(
            new Game081_ChallengeController
            {
                blueBtnObj = button,
                oppWiseTargetObj = stage.Each(round => HangPattern(stage, round)),
                blueButtonPressTime = stage.Each(AskForPress),
                wrongAnsSubmittedTime = [.. mistakes.Select(section => section.Start)],
                correctAnsSubmittedTime = stage.Each(round => round.Correct.Start),
                objSocketClip = Sounds.Snap,
                ansSumbmitClip = Sounds.Click,
                blueButtonMaxTime = 120,
            }
        );
        foreach (var round in stage.Rounds)
        {
            OfferFlags(stage, round, game);
            foreach (var zone in game.oppWiseTargetObj[round.Index].targetObjectList)
                round.Solved.Before.Fade(zone, 0);
        }

        stage.EndsWith(Kept.LastRound);
        stage.LaysOutPatterns(side: 1.2f);
        var ship = stage.Prop(Pictures.Ship, new Vector2(3.6f, 0.2f), size: 1.8f, order: -12).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(1.65f), ship.Position - Vector2.UnitY * 0.82f, parent: ship, order: -11);
        stage.Travels(ship, to: new Vector2(-3, 0.2f), Sounds.ShipHorn);
        stage.Ending.Before.Sound(Sounds.ShipHorn).IsGlad(ship);
    }

    private static Sprite Flag(StagedRound round, Thing thing) => SignalFlag.Of(round, thing, Side);

    private static double AskForPress(StagedRound round)
    {
        var section = round.Section("blue button", game => game.PromptFinished);
        section.Speech.Say(PressBlue);
        return section.Start;
    }

    /// <summary>The pattern hangs twice, and then come as many empty places.</summary>
    private static Game081_ChallengeController.TargetList HangPattern(Stage stage, StagedRound round)
    {
        var unit = SignalFlag.Unit(round);
        var places = Layout.Row(RopeHeight - Side / 2, 3 * unit.Length * Step).Places(3 * unit.Length, 0);
        foreach (var place in places)
            stage.Prop(WashingDayArt.Peg, place + Vector2.UnitY * Side / 2, parent: round.Group, order: 12);
        foreach (var (index, place) in places[..^unit.Length].Index())
            round.Correct.Before.Play(
                stage.Prop(Flag(round, unit[index % unit.Length]), place, parent: round.Group),
                Motions.Wobble
            );
        return new([.. places[^unit.Length..].Select(place => stage.DropZone(place, size: Side, parent: round.Group))]);
    }

    private static void OfferFlags(Stage stage, StagedRound round, Game081_ChallengeController game)
    {
        var (unit, zones) = (SignalFlag.Unit(round), game.oppWiseTargetObj[round.Index].targetObjectList);
        var starts = Layout.Row(y: -2.6f, width: 2.2f * unit.Length).Places(unit.Length, 0);
        foreach (var (index, thing) in unit.Index())
        {
            var holder = new SceneObject("Holder", round.Group)
            {
                Position = starts[(index + round.Number) % unit.Length],
            };
            var flag = stage
                .Prop(Flag(round, thing), holder.Position, parent: holder)
                .AsOption(new Game081_InteractionManager());
            round.Offer(flag, Choices.Of(thing), isRight: true).Record.targetObjData =
            [
                .. zones.Zip(
                    unit,
                    (zone, wanted) => new TargetObjData { targetObject = zone, isCorrectTarget = wanted == thing }
                ),
            ];
        }

        // A child who errs swaps the first flag with one of another kind, and mends that after the check.
        var other = Array.FindIndex(unit, thing => thing != unit[0]);
        Turn[] hanging =
        [
            .. round.Options.Select(
                (option, index) =>
                    new Turn(
                        new Move(
                            option.Object,
                            () => [zones[game.IsFree(index) || game.Holds(index, index) ? index : 0].Position]
                        )
                    )
            ),
        ];
        var press = new Turn(Move.Tap(game.blueBtnObj));
        round.Turns.AddRange([
            hanging[0] with
            {
                Wrong = Move.Drag(round.Right.Object, zones[other]),
                WrongEndsIt = true,
            },
            .. hanging[1..],
            press,
            hanging[0],
            hanging[other],
            press,
        ]);
    }
}
