/*
 * Paints people and judges the pixels: figures in battle against the lower edge of the band, and
 * the expressions of three chosen persons against each other. Painting runs in parallel, and the
 * finished bitmaps are then examined one after the other.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Tests;

public sealed class PeopleTests
{
    /// <summary>The band's lower edge cuts the figure off: nothing hangs out below, and no gap opens between them.</summary>
    [Fact]
    public void WhoeverOpensASkillStandsOnTheLowerEdgeOfTheBand()
    {
        Assert.All(Cast.Company.AsParallel().Select(person =>
        {
            using var image = person.InBattle.Paint(0.5f);
            return SKBitmap.FromImage(image);
        }), picture =>
        {
            using (picture)
            {
                // Samples x from 470 to 1370 in steps of 50, three units below the edge, where all
                // must be clear. That the figure reaches the edge is tested at x = 930 alone.
                Assert.All(Enumerable.Range(0, 19), step =>
                {
                    var x = 470 + step * 50;
                    Assert.Equal(0, At(picture, x, BandShape.Lower.At(x) + 3).Alpha);
                });
                Assert.Equal(255, At(picture, 930, BandShape.Lower.At(930) - 4).Alpha);
            }
        });

        // Turns the band's coordinates into pixels. The point (1440, 520) falls on the picture's
        // lower right corner, and the halving matches the scale of 0.5 at which it was painted.
        static SKColor At(SKBitmap picture, float x, float y) =>
            picture.GetPixel((int)((x - 1440 + PersonInBattle.Width) / 2), (int)((y - 520 + PersonInBattle.Height) / 2));
    }

    /// <summary>Eyes, brows and mouth tell them apart without the head's tilt, also where a beard or glasses hide half of the face.</summary>
    [Theory]
    [InlineData("灯")]
    [InlineData("厳")]
    [InlineData("綴")]
    public void NoTwoExpressionsOfAPersonLookTheSame(string name)
    {
        var looks = ((Human)Cast.Called(name)).Looks;
        // AsOrdered keeps each face at the position of its expression; the casts in the failure
        // message rely on that.
        var faces = Enum.GetValues<Expression>().AsParallel().AsOrdered().Select(expression =>
        {
            using var head = HeadSheet.Paint(looks, new Face(Mouth.Calm).Showing(expression, looks) with { Tilt = 0 });
            return SKBitmap.FromImage(head);
        }).ToArray();
        for (var one = 0; one < faces.Length; one++)
        {
            for (var other = 0; other < one; other++)
                Assert.True(Difference(faces[one], faces[other]) > 200, $"{(Expression)one} looks like {(Expression)other}.");
        }

        // Counts pixels whose red and green differ by more than 80 together: 50 + 40 counts, 40 +
        // 40 doesn't. Blue and alpha play no part.
        static int Difference(SKBitmap one, SKBitmap other) =>
            one.Pixels.Zip(other.Pixels).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Green - pair.Second.Green) > 80);
    }
}
