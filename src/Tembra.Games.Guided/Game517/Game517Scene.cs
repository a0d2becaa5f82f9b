using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game517;

/// <summary>At the tree house, the child picks the present that is of use to somebody, and each kindness hangs up a heart.</summary>
public sealed class Game517Scene() : GuidedScene(517, Setting.TreeHouse, new WhatWorks(level: 1))
{
    protected override Line Story => new("A little help is the best present!", "¡Ayudar es el mejor regalo!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 1.4f), new Vector2(3.2f)) });
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Present,
            new()
            {
                Count = 2,
                Size = new(3),
                Layout = Layout.Ground(-3.7f),
            }
        );
        var game = stage.Controller(
            new GP_Game_517_Challenge_Controller
            {
                greenBackground = frames.Green,
                backGroundColor = [.. frames.ByRound.Select(frame => new BackGroundColor { backgroudimg = frame })],
            }
        );
        stage.Keyboard = new GP_Game_517_KeyBoardAccessibility();
        stage.Direct(game);
        var heart = Shapes.Heart.In(Hue.Pink);
        stage.Earns(
            round =>
            {
                var (down, across) = MathF.SinCos(MathF.PI * round.Index / (stage.Rounds.Count - 1));
                return stage
                    .Prop(heart, new Vector2(-2.6f * across, 1.4f + 2.1f * down), size: 0.95f)
                    .Animated(Motions.Bob);
            },
            Sounds.Ding
        );
    }
}
