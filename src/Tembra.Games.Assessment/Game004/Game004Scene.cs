/*
 * Stages four clouds, of which two get a star in each round, and moves the earned stars into the
 * sky. The basket is three layers under one hidden parent, which the first round shows and the
 * ending moves. HangStars prepares two hidden stars for each round, and they take the place of the
 * cloud marks once the round is answered.
 */
using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game004;

/// <summary>At night, the child puts a star on each of the two clouds whose pictures rhyme.</summary>
public sealed class Game004Scene() : CheckUpScene(4, Setting.NightSky, new RhymingPairs(level: 1))
{
    private const float BasketSize = 2.2f;
    private const float StarSize = 0.9f;
    private const double RiseTime = 0.9;

    private static readonly Vector2 Basket = new(0, -2.9f);
    private static readonly Vector2 StarOnCloud = new(1.5f, 1);

    /// <summary>Where the stars hang once they have left their clouds, two for each round.</summary>
    private static readonly Vector2[] Sky =
    [
        new(-5.4f, 2.9f),
        new(4.6f, 1.7f),
        new(0, 4.3f),
        new(-6.6f, 2.75f),
        new(2.5f, 4.45f),
        new(-4.9f, 1.1f),
        new(4.5f, 4),
        new(-2.6f, 4.45f),
        new(0, 1.2f),
        new(4.6f, 0.55f),
    ];

    protected override Line Story => new("Let's hang stars in the sky!", "¡Vamos a colgar estrellas en el cielo!");

    public override Sprite Icon => Pictures.Star;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Controller(new EE_Game_004_OverrideScript());
        var basket = new SceneObject("Basket", stage.Backdrop).Hidden();
        stage.Rounds[0].Prepare(() => basket.Active = true);
        // The orders -5, -4 and -3 put the stars between the back and the front of the basket, so
        // that they seem to lie in it.
        stage.Prop(stage.Furniture.DeepBasket, Basket, BasketSize, basket, order: -5);
        stage.Prop(
            Groups.Line(Pictures.Star, Pictures.Star, Pictures.Star),
            Basket + Vector2.UnitY * 0.12f,
            size: 1.7f,
            basket,
            order: -4
        );
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, basket, order: -3);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Size = new(3.8f, 2.55f),
                Layout = Layout.At(new(-2.2f, 2.5f), new(2.2f, 2.5f), new(-2.2f, -0.1f), new(2.2f, -0.1f)),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        // The controller looks for the emitter among the children of the mark, so it has to be
        // made there. The offset brings it from the mark's origin to the star.
        foreach (var option in stage.OptionObjects())
            Fx.Sparkle.Create(option.Part(OptionPart.Mark)).Owner.LocalPosition = StarOnCloud;
        stage.TakesSeveralPicks();
        foreach (var round in stage.Rounds)
            HangStars(stage, round);

        // What rhymes lies before the basket.
        stage.Ending.Before.Move(basket, new Vector2(0, 1), RiseTime);
        stage.Reunites(
            round =>
                Cards
                    .Blank(Hue.At(round.Index), 260, 150)
                    .With(Groups.Line([.. round.Lesson.Right.Select(choice => choice.Picture)])),
            level: -4.3f,
            size: 1.8f
        );
    }

    /// <summary>After the thanks, the stars rise from the two clouds that were chosen, and stay in the sky.</summary>
    private static void HangStars(Stage stage, StagedRound round)
    {
        // Round index 0 takes places 0 and 1, index 4 takes 8 and 9, so the ten places serve five
        // rounds. The stars belong to the backdrop and not to the round, because they have to
        // outlast it.
        SceneObject[] stars =
        [
            .. Sky.Skip(2 * round.Index)
                .Take(2)
                .Select(at => stage.Prop(Pictures.Star, at, StarSize, stage.Backdrop, order: -9).Hidden()),
        ];
        // The wait is as long as the rise, so that the stars arrive before the round moves on.
        round.Correct.After.Sound(Sounds.Magic).Signal(Rise, "hang the stars").Wait(RiseTime);

        void Rise()
        {
            // Read only when the signal comes, since the active marks are the child's picks.
            var marks = round.Options.Select(option => option.Object.Part(OptionPart.Mark)).Where(mark => mark.Active);
            // The list is a snapshot. The filter asks for active marks, and the loop switches them
            // off as it goes.
            foreach (var (star, mark) in stars.Zip(marks.ToList()))
            {
                // The star waits hidden at its goal, so the goal is saved before the star is put
                // on the cloud. It appears as the mark goes, and looks like the same star.
                var place = star.Position;
                (star.Position, star.Active, mark.Active) = (mark.Position + StarOnCloud, true, false);
                star.MoveTo(place, RiseTime);
            }
        }
    }
}
