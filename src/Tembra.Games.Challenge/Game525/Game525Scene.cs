using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Machines;

namespace Tembra.Games.Challenge.Game525;

/// <summary>On the space station, the word machine has lost a letter. With the right one it prints the whole word.</summary>
public sealed class Game525Scene() : ChallengeScene(525, Setting.SpaceStation, new MissingLetter(level: 2))
{
    private static readonly Vector2 WordPane = new(3.8f, 1.6f);

    protected override Line Story => new("The word machine is stuck!", "¡La máquina de palabras se atascó!");

    protected override void Build(Stage stage)
    {
        var machine = new Machine(stage, Hue.Blue, new Vector2(380, 330));
        var up = machine.Window(new(0, 0.9f), new(2.4f, 1.9f), round => round.Lesson.Shown[0]);
        var down = machine.Window(new(0, -1), WordPane, round => round.Lesson.Shown[1]);
        var lamps = stage.Each(round => Lamp(round.Index));
        var whole = stage.Prop(down.Pictures[0], down.Window.Owner.Position, order: -9).Hidden();
        var game = stage.Controller(
            new Game_525_ChallengeController
            {
                upMachineObject = up.Window,
                upMachineSprites = up.Pictures,
                downMachineObject = down.Window,
                downMachineSprites = down.Pictures,
                topMachineObject = stage.Prop(lamps[0], Machine.Middle + Vector2.UnitY * 2.05f, order: -13).Picture(),
                topMachineSprites = lamps,
                CompleteWordMachineObject = whole.Picture(),
                completeWordSprites = stage.Each(round =>
                    Machine.Fit(Lettering.Of(round.Lesson.Passage![Language]), WordPane)
                ),
                rewardPosition = whole,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Monitor,
                Layout = Layout.Ground(-3.85f),
            }
        );
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => (whole.Active, down.Window.Owner.Active) = (false, true));
            round.FillsGap(() => (whole.Active, down.Window.Owner.Active) = (true, false));
        }
        stage.Every(round => round.Correct.Before).Play(whole, Motions.PopIn);
        machine.Runs(game);
    }

    private static Sprite Lamp(int number) =>
        Drawn.Sprite($"machine lamp {number}", s => s.Bold(Forms.Arch(0, 6, 84, 62), Paints.Bright(number), 6));
}
