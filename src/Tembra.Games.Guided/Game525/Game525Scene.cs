using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Readings;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game525;

/// <summary>On the space station, a word machine has lost a letter. The right one sets its cogs turning.</summary>
public sealed class Game525Scene() : GuidedScene(525, Setting.SpaceStation, new MissingLetter(level: 2))
{
    private static readonly Vector2 Machine = new(0, 2.1f);

    private static readonly Sprite Casing = Drawn.Sprite(
        "word machine",
        s =>
        {
            s.Bold(Box(130, -240, 28, 140).Paired, Paints.Steel, 4);
            s.Bold(Box(-260, -116, 520, 232, 36), Paints.Cobalt, 10);
            s.Bold(Box(-234, -92, 468, 184, 22), Paints.Linen, 0);
        }
    );

    protected override Line Story => new("The word machine is stuck!", "¡La máquina de palabras se atascó!");

    protected override void Build(Stage stage)
    {
        // Its last word stays on the machine, which works again.
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Prop(Casing, Machine, order: -12);
        var game = stage.Controller(new Override_GP_Game_525_ChallengeController { tutorialId = 2 });
        stage.FramedOptions(
            game,
            FrameProps.Monitor,
            new() { Layout = Layout.Ground(-3.6f) },
            OptionPart.Holder,
            OptionPart.HolderPerRound
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.ReunitesSpelled([.. stage.Rounds.SkipLast(1)], level: -3.85f);
        foreach (var round in stage.Rounds)
        {
            var (picture, word) = (round.Lesson.Shown[0], Lettering.Of(round.Lesson.Passage![Language]));
            var card = stage.Prop(CardOf(picture, round.Lesson.Shown[1]), Machine, parent: round.Group).Picture();
            round.FillsGap(() => card.Sprite = CardOf(picture, word), at: card.Owner);
        }
        var rightAnswers = stage.Every(round => round.Correct.Before).Sound(Sounds.Spin);
        foreach (var side in (int[])[-1, 1])
            rightAnswers.Play(
                stage.Prop(WorkshopArt.Cog, Machine + new Vector2(3.4f * side, -0.6f), size: 2, order: -13),
                Motions.Spin
            );
    }

    private static Sprite CardOf(Sprite picture, Sprite word) =>
        Composed.Painted(
            $"{picture.Name} beside {word.Name}",
            440,
            160,
            canvas =>
            {
                canvas.DrawFitted(picture, Composed.Around(-140, 0, 150, 150));
                canvas.DrawFitted(word, Composed.Around(84, 0, 260, 150));
            }
        );
}
