/*
 * Goes through all products in both languages and checks that a card could be filled: a readable
 * name, contents or a description, and a picture.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

public sealed class ProductTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Each_product_has_a_name_a_picture_and_says_what_it_brings(string language)
    {
        var terms = _game.Scene.Terms;
        terms.Language = language;
        foreach (var product in StoreProduct.All)
        {
            // A slash or a brace in a name hints at an untranslated key or an unfilled
            // placeholder.
            Assert.DoesNotContain('/', product.Name);
            Assert.DoesNotContain('{', product.Name);
            Assert.True(product.Contents.Count > 0 || product.Does != "", product.Id);
            Assert.NotNull(GamePictures.Books.Select(book => book.Find(product.Picture)).FirstOrDefault(static found => found != null));
        }
        // Fixes the number of products sold for money, so adding or dropping one means changing it
        // here.
        Assert.Equal(304, StoreProduct.All.Count(static product => product.Price.IsMoney));
    }
}
