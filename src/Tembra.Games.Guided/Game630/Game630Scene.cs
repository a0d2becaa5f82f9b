/*
 * Shows a word in a large bubble beside a whale, with the pictures to choose from in an arc of
 * bubbles below. The frames come first, because the controller takes both their green version and
 * their sprites by round. The rest hangs on the timeline: the whale blows bubbles before each
 * question, a fish joins for each round, and the whale takes the middle of the stage at the end.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Guided.Game630;

/// <summary>
/// Under the sea, the whale blows a word, and the child finds the bubble with its picture. Fish come to watch.
/// </summary>
public sealed class Game630Scene() : GuidedScene(630, Setting.UnderWater, new ReadTheWord(level: 3))
{
    public override Sprite Icon => Pictures.Whale;

    protected override Line Story =>
        new("The whale is teaching the fish to read!", "¡La ballena les enseña a leer a los peces!");

    protected override void Build(Stage stage)
    {
        // The 1 is the same place as DemoOption in the controller's rules, counted from 0, so the
        // two have to change together.
        var frames = stage.FramesDemonstrating(
            1,
            FrameShapes.Bubble,
            new()
            {
                Size = new(3.3f, 2.8f),
                Layout = Layout.Arc(-1.3f, rise: -0.8f),
                Motion = Motions.Bob,
            }
        );
        stage.Subjects(
            new()
            {
                Area = new(new(-3.8f, 1), new(1.8f, 4)),
                On = new Holder(Holders.Bubble.Sprite, Composed.Around(-2, -2, 116, 84)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_630_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        var whale = stage.Prop(SeaArt.DivingWhale, new Vector2(3.6f, 2.3f), size: 3.2f).Animated(Motions.Bob);
        stage.Every(round => round.Question.Before).Effect(Fx.Bubbles, whale).Sound(Sounds.Bubbles);
        // The whale grows and moves to the middle in the same 0.8 seconds, before the word cards
        // gather below.
        stage.Ending.Before.Scale(whale, 1.6f, 0.8).Move(whale, new Vector2(0, 1), seconds: 0.8);
        stage.Reunites(stage.WordCard, level: -3.9f, size: 2);
        // These two fish are there from the start, below the places where the others gather.
        foreach (var place in (Vector2[])[new(5.3f, 0.7f), new(6.4f, 0.6f)])
            stage.Prop(Pictures.TropicalFish, place, size: 0.8f).Animated(Motions.Bob);
        // The remainder gives two columns and the index a steady climb, so the fish zigzag
        // upwards: round 1 puts one at (5.9, 1.3), round 2 at (6.8, 1.8), and round 3 at (5.9,
        // 2.3).
        stage.Gathers(
            round =>
                stage.Prop(
                    Pictures.TropicalFish,
                    new Vector2(5.9f + round.Index % 2 * 0.9f, 1.3f + 0.5f * round.Index),
                    size: 0.8f
                ),
            Sounds.Splash
        );
    }
}
