/*
 * Stages a comparison of two things by weight, with a new pair of cards in each round. The options
 * must be staged before the controller, because it is given animators that are added to the cards
 * of rounds 2 and 3. Those animators start switched off, and cues before each question start them
 * through the controller.
 */
using Tembra.Games.Sets.Loads;

namespace Tembra.Games.Guided.Game416;

/// <summary>In the workshop, the child tells which of two things is heavier or lighter.</summary>
public sealed class Game416Scene()
    : GuidedScene(416, Setting.LunarWorkshop.Without("flasks"), new HeavyAndLight(level: 1, isPair: true))
{
    /// <summary>
    /// In picture pixels. The purple cards and the green frame share it, so they are the same size.
    /// </summary>
    private const float Side = 300;

    public override Sprite Icon => Pictures.Scale;

    protected override Line Story =>
        new("Our rocket cannot carry heavy things!", "¡Nuestro cohete no puede llevar cosas pesadas!");

    protected override Round Adapted(Round round, int challenge) => round.WithSmallLightThings();

    protected override void Build(Stage stage)
    {
        // The things not chosen gather here at the end, while the answers are exhibited higher up.
        stage.Reunites(round => round.Lesson.Wrong[0].Picture, level: -2.2f, size: 1.35f);
        var rocket = stage.Standing(Spacecraft.SmallRocket, new Vector2(4.85f, -1), size: 2.8f, order: -12);
        // At last it comes to fetch them.
        stage.Ending.Before.Move(rocket, new Vector2(0, -1), 0.8);
        // Dividing by the pixels per unit turns the side into stage units, so the layout's size
        // agrees with the drawn card.
        var size = new Vector2(Side / Screen.PixelsPerUnit);
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Purple, Side, Side),
                Size = size,
                Layout = Layout.Table(y: -2.2f),
                Children = [OptionPart.Picture],
                FreshEachRound = true,
            }
        );
        // What is too heavy for it is up on the wall.
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 2.8f), step: 1.7f);
        // Rounds count from 0 here, so Rounds[1] belongs to challenge 2 and Rounds[2] to challenge
        // 3.
        var game = stage.Controller(
            new GP_Game_416_ChallengeController
            {
                opp2LeftAnim = Breathing(stage.Rounds[1].Options[0]),
                opp2RightAnim = Breathing(stage.Rounds[1].Options[1]),
                opp3LeftAnim = Breathing(stage.Rounds[2].Options[0]),
                opp3RightAnim = Breathing(stage.Rounds[2].Options[1]),
                Opp = stage.Each(round => round.Group),
                sparkles = stage.SparklesAtOptions(),
                greenFrame = Cards.Blank(Hue.Green, Side, Side),
            }
        );

        stage.RevealOptions = game.FadeInOptionObj;
        // The right card starts 0.45 after the left, so the two breathe out of step.
        stage
            .Rounds[1]
            .Question.Before.Signal(() => game.PlayOption2Animation(1))
            .Wait(0.45)
            .Signal(() => game.PlayOption2Animation(2));
        stage
            .Rounds[2]
            .Question.Before.Signal(() => game.PLayOption3Animation(1))
            .Wait(0.45)
            .Signal(() => game.PLayOption3Animation(2));
    }

    /// <summary>
    /// Added switched off, so that a card keeps still until the controller enables its animator.
    /// </summary>
    private static Animator Breathing(StagedOption option) =>
        option.Object.Add(new Animator { States = new AnimationSet(Motions.Breathe), Enabled = false });
}
